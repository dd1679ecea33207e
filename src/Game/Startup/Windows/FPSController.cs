using System.Globalization;

/// <summary>Shows how long a frame takes. Nothing in the game uses this.</summary>
public sealed class FPSController : Component
{
    const int LayerOrder = 900;
    const float Height = 100, Smoothing = 0.1f;

    static readonly Color yellow = Color.Bytes(255, 239, 0);

    /// <summary>Distance of the text from the left edge, as a fraction of the screen.</summary>
    public float xShow;

    /// <summary>Distance of the text from the top edge, as a fraction of the screen.</summary>
    public float yShow = 0.5f;

    SceneObject? overlay;
    Label? label;

    public float deltaTime { get; private set; }

    protected override void OnCreate() => overlay = UiBuilding.NewCanvas("FrameTime", LayerOrder, canvas =>
    {
        var size = Canvas.Size;
        label = canvas.Ui("Text", xShow * size.X, -yShow * size.Y, size.X, Height, new Vector2(0, 1), new Vector2(0, 1))
            .Text("", (int)size.Y * 5 / 110, yellow, align: Align.Left).Get<Label>();
        label.Vertical = 0;
    });

    protected override void OnEnable() => overlay?.ActiveSelf = true;
    protected override void OnDisable() => overlay?.ActiveSelf = false;

    protected override void OnFrame()
    {
        deltaTime += (Time.UnscaledDelta - deltaTime) * Smoothing;
        label!.Text = string.Format(CultureInfo.InvariantCulture, "{0:0.0} ms ({1:0.} fps)", deltaTime * 1000, 1 / deltaTime);
    }

    protected override void OnDestroy() => overlay?.Destroy();
}
