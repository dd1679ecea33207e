/// <summary>Carries the points of a combo to the score.</summary>
public class Butterfly : BaseItem
{
    const float Remains = 0.1f, Arrived = 1e-5f;

    public Vector2 destination;
    public UiRect rect = null!;

    /// <summary>In pixels a second.</summary>
    public float speed = 900;
    public SceneObject display = null!;
    public Label scoreText = null!;
    public bool isActive;

    public event Action? onComplete;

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
        var way = destination - rect.AnchoredPosition;
        var step = speed * Time.Delta;
        rect.AnchoredPosition = way.Length() <= step ? destination : rect.AnchoredPosition + Vector2.Normalize(way) * step;
        display.LocalScale = new Vector2(way.X < 0 ? -1 : 1, 1);
        if (Vector2.Distance(rect.AnchoredPosition, destination) > Arrived) return;
        isActive = false;
        display.ActiveSelf = false;
        onComplete?.Invoke();
        Tweening.Call(Remains, Owner.Destroy, Owner);
    }
}
