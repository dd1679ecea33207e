namespace Engine;

/// <summary>A particle system: many small sprites that are emitted, fly and fade.</summary>
public sealed partial class Particles : Renderer
{
    public Sprite[] Sprites { get; set; } = [];

    /// <summary>Particles emitted per second while it plays.</summary>
    public float Rate { get; set; }

    /// <summary>Particles emitted at once with each <see cref="Play"/>.</summary>
    public int Burst { get; set; }
    public int MaxCount { get; set; } = 200;

    /// <summary>Seconds for which it emits particles; ignored when it loops.</summary>
    public float Duration { get; set; } = 1;
    public bool Loop { get; set; }
    public bool PlayOnEnable { get; set; }

    /// <summary>Whether particles stay behind when the object moves on.</summary>
    public bool StayBehind { get; set; }

    public (float Min, float Max) Life { get; set; } = (0.6f, 1);
    public (float Min, float Max) StartSpeed { get; set; } = (2, 4);

    /// <summary>Height of a sprite in units.</summary>
    public (float Min, float Max) StartSize { get; set; } = (0.2f, 0.4f);

    /// <summary>Angle in degrees, centred on <see cref="Direction"/>, within which particles are emitted.</summary>
    public float Spread { get; set; } = 360;
    public float Direction { get; set; } = 90;
    public (float Min, float Max) StartAngle { get; set; }

    /// <summary>Whether the top of a sprite points in its direction of flight.</summary>
    public bool FacesVelocity { get; set; }

    /// <summary>Degrees a second.</summary>
    public (float Min, float Max) Spin { get; set; }

    /// <summary>Size of the area around the object in which particles are emitted.</summary>
    public Vector2 Area { get; set; }
    public Vector2 Gravity { get; set; }

    /// <summary>Height below which particles disappear, such as the surface of water into which drops fall back.</summary>
    public float MinY { get; set; } = float.NegativeInfinity;

    /// <summary>How strongly the air slows particles down; 0 is not at all.</summary>
    public float Drag { get; set; }
    public (Color A, Color B) StartColor { get; set; } = (Color.White, Color.White);
    public Curve SizeOverLife { get; set; } = new((0, 1), (1, 1));
    public Curve AlphaOverLife { get; set; } = new((0, 1), (0.7f, 1), (1, 0));
    public bool Unscaled { get; set; }
}
