/// <summary>Frames the jar while the player has to pick a fruit.</summary>
public class BoosterBackGround : Component
{
    public SceneObject rect = null!;
    public Button cancel = null!;

    protected override void OnEnable()
    {
        if (GameManager.Instance?.currentMode is not { } mode || CameraManager.Instance is not { } cameras) return;
        var jar = mode.GetBoundsMap();
        var (low, high) = (Place(new(jar.X, jar.Y)), Place(new(jar.Right, jar.Top)));
        rect.Rect!.Size = high - low;
        rect.Position = (low + high) / 2;

        Vector2 Place(Vector2 world) => Canvas.FromScreen(cameras.mainCamera.ToScreen(world));
    }
}
