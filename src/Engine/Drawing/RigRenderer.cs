namespace Engine;

/// <summary>
/// An animated figure: animations play on numbered tracks, higher tracks over lower ones; whatever no track moves stays as drawn.
/// In the world 100 of its pixels make a unit; in an anchored rectangle it is as large as fits.
/// A drawing without bones is shown as it is.
/// </summary>
public sealed partial class RigRenderer : Renderer
{
    string figurePath = "", skin = "";

    /// <summary>
    /// Asset path of the figure, such as "art/hero/hero". After a change, tracks continue with the new figure's animation of the same name.
    /// </summary>
    public string Figure
    {
        get => figurePath;
        set { if (value != figurePath) { figurePath = value; figure = null; } }
    }

    /// <summary>Costume of the figure: "" shows the plain drawing, "skin-1" uses hero.skin-1.svg.</summary>
    public string Skin
    {
        get => skin;
        set { if (value != skin) { skin = value; figure = null; } }
    }

    /// <summary>Speed of all tracks.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Whether it runs in real time, even while the time scale is 0.</summary>
    public bool Unscaled { get; set; }
    public bool FlipX { get; set; }

    /// <summary>The point of the drawing at the object's position, as a fraction of its size from the lower left.</summary>
    public Vector2 Pivot { get; set; } = new(0.5f, 0);

    /// <summary>Raised with the track's number and the animation's name when an animation ends or loops.</summary>
    public event Action<int, string>? Completed;

    /// <summary>Raised with the name of an animation event when its time is reached.</summary>
    public event Action<string>? EventPassed;
}
