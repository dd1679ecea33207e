namespace Engine;

/// <summary>Shows the world around its object's position. Cameras of a lower order draw first.</summary>
public sealed class Camera : Component
{
    /// <summary>The active camera that draws first.</summary>
    public static Camera? Main { get; private set; }

    /// <summary>Half the height of the view in units; the width follows from the window.</summary>
    public float HalfHeight { get; set; } = 5;

    public int Order { get; set; }

    /// <summary>The layers it sees, one bit each.</summary>
    public uint Layers { get; set; } = uint.MaxValue;

    /// <summary>Colour that fills the view before anything is drawn; a clear one keeps what was drawn before.</summary>
    public Color Background { get; set; } = Color.Clear;

    /// <summary>Size of the view in units.</summary>
    public Vector2 ViewSize => new(2 * HalfHeight * Screen.Width / Screen.Height, 2 * HalfHeight);

    internal Matrix3x2 ToScreenMatrix =>
        Matrix3x2.CreateTranslation(-Owner.RenderPosition)
        * Matrix3x2.CreateRotation(-Owner.Rotation * (MathF.PI / 180))
        * Matrix3x2.CreateScale(Screen.Height / (2 * HalfHeight))
        * Matrix3x2.CreateTranslation(Screen.Width / 2, Screen.Height / 2);

    /// <summary>Converts a world position to pixels from the screen's lower left corner.</summary>
    public Vector2 ToScreen(Vector2 world) => Vector2.Transform(world, ToScreenMatrix);

    public Vector2 ToWorld(Vector2 screen) =>
        Matrix3x2.Invert(ToScreenMatrix, out var inverse) ? Vector2.Transform(screen, inverse) : Vector2.Zero;

    protected override void OnEnable() => ChooseMain();
    protected override void OnDisable() => ChooseMain();

    static void ChooseMain() => Main = Scenes.FindAll<Camera>().Where(c => c.IsLive).MinBy(c => c.Order);
}
