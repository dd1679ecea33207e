/// <summary>Carries the points of a combo to the score.</summary>
public sealed class Butterfly : BaseItem
{
    const float RemovalDelay = 0.1f;

    public required SceneObject display;
    public required Label scoreText;

    /// <summary>Pixels per second.</summary>
    public float speed = 900;
    public Vector2 destination;
    public bool isActive;

    public event Action? onComplete;

    UiRect rect => Owner.Rect;

    public void SetDestination(Vector2 destination, Action onComplete)
    {
        this.destination = destination;
        this.onComplete = onComplete;
        isActive = true;
    }

    public override void Clear() { }

    protected override void OnFrame()
    {
        if (!isActive) return;
        var delta = destination - rect.AnchoredPosition;
        var step = speed * Time.Delta;
        var hasArrived = delta.Length() <= step;
        rect.AnchoredPosition = hasArrived ? destination : rect.AnchoredPosition + Vector2.Normalize(delta) * step;
        display.LocalScale = new Vector2(delta.X < 0 ? -1 : 1, 1);
        if (!hasArrived) return;
        isActive = false;
        display.ActiveSelf = false;
        onComplete?.Invoke();
        Tweening.Call(RemovalDelay, Owner.Destroy, Owner);
    }
}
