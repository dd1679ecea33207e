/// <summary>Frames the jar while the player has to pick a fruit.</summary>
public sealed class BoosterBackGround : Component
{
    public required SceneObject rect;
    public required Button cancel;

    protected override void OnEnable()
    {
        var mode = GameManager.Instance?.currentMode;
        var camera = CameraManager.Instance?.mainCamera;
        if (mode == null || camera == null) return;
        var jar = mode.GetBoundsMap();
        var min = ToCanvas(new(jar.X, jar.Y));
        var max = ToCanvas(new(jar.Right, jar.Top));
        rect.Rect.Size = max - min;
        rect.Position = (min + max) / 2;

        Vector2 ToCanvas(Vector2 world) => Canvas.FromScreen(camera.ToScreen(world));
    }
}
