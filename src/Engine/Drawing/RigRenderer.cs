namespace Engine;

/// <summary>
/// A figure that moves: animations play on numbered tracks, higher tracks over lower ones.
/// Works in the world and below a canvas.
/// </summary>
public sealed partial class RigRenderer : Renderer
{
    /// <summary>Asset path of the figure, such as "art/hero/hero".</summary>
    public string Figure { get; set; } = "";

    /// <summary>"" is the plain drawing; "skin-1" takes hero.skin-1.svg.</summary>
    public string Skin { get; set; } = "";

    /// <summary>Speed of all tracks.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Runs on real time, also while the time scale is 0.</summary>
    public bool Unscaled { get; set; }
    public bool FlipX { get; set; }

    /// <summary>The point of the drawing that stands on the object's place, as a share of its size from the lower left.</summary>
    public Vector2 Pivot { get; set; } = new(0.5f, 0);

    /// <summary>Raised with the track's number and the animation's name when a pass ends.</summary>
    public event Action<int, string>? Completed;

    /// <summary>Raised with the name of an event key that was passed.</summary>
    public event Action<string>? EventPassed;
}
