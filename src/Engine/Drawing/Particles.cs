namespace Engine;

/// <summary>Many small pictures that are born, fly and fade.</summary>
public sealed partial class Particles : Renderer
{
    public Sprite[] Sprites { get; set; } = [];

    /// <summary>How many are born a second while it plays.</summary>
    public float Rate { get; set; }

    /// <summary>How many are born at once with each <see cref="Play"/>.</summary>
    public int Burst { get; set; }
    public int Most { get; set; } = 200;

    /// <summary>Seconds during which it gives birth; endless when it loops.</summary>
    public float Duration { get; set; } = 1;
    public bool Loop { get; set; }
    public bool PlayOnEnable { get; set; }

    /// <summary>They stay where they were born while the object moves on.</summary>
    public bool StayBehind { get; set; }

    public (float Min, float Max) Life { get; set; } = (0.6f, 1);
    public (float Min, float Max) StartSpeed { get; set; } = (2, 4);

    /// <summary>Height of a picture in units.</summary>
    public (float Min, float Max) StartSize { get; set; } = (0.2f, 0.4f);

    /// <summary>Degrees around the middle direction into which they fly.</summary>
    public float Spread { get; set; } = 360;
    public float Direction { get; set; } = 90;
    public (float Min, float Max) StartAngle { get; set; }

    /// <summary>Keeps the top of the picture towards where it flies.</summary>
    public bool HeadsForward { get; set; }

    /// <summary>Degrees a second.</summary>
    public (float Min, float Max) Spin { get; set; }

    /// <summary>They are born anywhere in this area about the object's place.</summary>
    public Vector2 Area { get; set; }
    public Vector2 Gravity { get; set; }

    /// <summary>Height at which they end, such as the surface of water into which drops fall back.</summary>
    public float Lowest { get; set; } = float.NegativeInfinity;

    /// <summary>How strongly the air slows them; 0 not at all.</summary>
    public float Drag { get; set; }
    public (Color A, Color B) StartColor { get; set; } = (Color.White, Color.White);
    public Curve SizeOverLife { get; set; } = new((0, 1), (1, 1));
    public Curve AlphaOverLife { get; set; } = new((0, 1), (0.7f, 1), (1, 0));
    public bool Unscaled { get; set; }
}
