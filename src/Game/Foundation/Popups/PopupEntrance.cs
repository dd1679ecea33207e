/// <summary>Brings a popup's window in with a small bounce each time it is shown, also while the game's clock stands still.</summary>
public sealed class PopupEntrance : Component
{
    const float Seconds = 0.35f;

    public SceneObject Ground = null!;
    public SceneObject Window = null!;

    protected override void OnEnable()
    {
        var group = Ground.GetOrAdd<Group>();
        Tweening.Value(0, 1, 0.2f, alpha => group.Alpha = alpha, Ground).Unscaled();
        Window.LocalScale = new Vector2(0.75f);
        Window.ScaleTo(1, Seconds).Ease(Ease.OutBack).Unscaled();
    }
}
