/// <summary>Tuning values of the jar. Lengths are in units, times in seconds.</summary>
public sealed class MergeFeel
{
    /// <summary>
    /// Inner size of the jar, and the heights of its floor, its centre, the hanging fruits and the line that no fruit may reach.
    /// </summary>
    public float width, height, floor, centre, aimHeight, deadLine;

    /// <summary>Mass per square unit of fruit, the minimum mass, and the factor applied to the mass in water.</summary>
    public float density, smallestMass, massInWater;

    /// <summary>Gravity scale, linear and angular drag, friction and bounciness.</summary>
    public float gravity, drag, spinDrag, friction, bounce;

    /// <summary>Height of the water, and its lift on a submerged body relative to the body's weight.</summary>
    public float water, waterLift;

    /// <summary>Speed at which a fruit leaves the dropper.</summary>
    public float dropSpeed;

    /// <summary>How far a shaken jar moves, how many degrees it tilts, for how many seconds, and how many times it swings.</summary>
    public Vector2 shakeStrength;
    public float shakeTilt, shakeSeconds;
    public int shakeSwings;

    /// <summary>How likely each size is to come next, by the height of the pile.</summary>
    public HeightWeightConfig[] nextFruit = [];
}
