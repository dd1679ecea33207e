namespace Merge;

/// <summary>Tuning values of the jar. Lengths are in units, times in seconds.</summary>
public sealed class MergeFeel
{
    /// <summary>Inner width of the jar.</summary>
    public float width;

    /// <summary>Inner height of the jar.</summary>
    public float height;

    /// <summary>Height of the jar's floor.</summary>
    public float floor;

    /// <summary>Height of the jar's centre.</summary>
    public float centre;

    /// <summary>Height of the hanging fruits.</summary>
    public float aimHeight;

    /// <summary>Height of the line that no fruit may reach.</summary>
    public float deadLine;

    /// <summary>Mass per square unit of fruit.</summary>
    public float density;

    /// <summary>Minimum mass of a fruit.</summary>
    public float smallestMass;

    /// <summary>Factor applied to the mass of a fruit in water.</summary>
    public float massInWater;

    /// <summary>Gravity scale.</summary>
    public float gravity;

    /// <summary>Linear drag.</summary>
    public float drag;

    /// <summary>Angular drag.</summary>
    public float spinDrag;
    public float friction, bounce;

    /// <summary>Height of the water.</summary>
    public float water;

    /// <summary>Lift of the water on a submerged body, relative to the body's weight.</summary>
    public float waterLift;

    /// <summary>Speed at which a fruit leaves the dropper.</summary>
    public float dropSpeed;

    /// <summary>How far a shaken jar moves.</summary>
    public Vector2 shakeStrength;

    /// <summary>Tilt of a shaken jar to either side, in degrees.</summary>
    public float shakeTilt;
    public float shakeSeconds;
    public int shakeSwings;

    /// <summary>How likely each size is to come next, by the height of the pile.</summary>
    public HeightWeightConfig[] nextFruit = [];
}
