/// <summary>How the jar feels. Lengths are in units, times in seconds.</summary>
public sealed class MergeFeel
{
    /// <summary>The jar inside, the height of its floor and of its middle, of hanging fruits and of the line that no fruit may reach.</summary>
    public float width, height, floor, centre, aimHeight, deadLine;

    /// <summary>Mass of a square unit of fruit and of the lightest one, and the share of it that weighs in water.</summary>
    public float density, smallestMass, massInWater;

    /// <summary>Shares of normal gravity and of what a touch gives back; drags slow what moves and what turns.</summary>
    public float gravity, drag, spinDrag, friction, bounce;

    /// <summary>Height of the water, and how strongly it lifts what is all under it, in shares of its weight.</summary>
    public float water, waterLift;

    /// <summary>Speed with which a fruit leaves the dropper.</summary>
    public float dropSpeed;

    /// <summary>How far a shaken jar swings, how many degrees it tilts, how often and for how long.</summary>
    public Vector2 shakeStrength;
    public float shakeTilt, shakeSeconds;
    public int shakeSwings;

    /// <summary>How likely each size comes next, by the height of the pile.</summary>
    public HeightWeightConfig[] nextFruit = [];
}
