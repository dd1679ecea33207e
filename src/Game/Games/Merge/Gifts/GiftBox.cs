/// <summary>A gift box that drops in, waits, and opens when it is asked to.</summary>
public class GiftBox : Component
{
    const int Movement = 0, Look = 1;

    public RigRenderer giftBoxSkeleton = null!;

    /// <summary>Names of its animations; the last one is its look.</summary>
    public string showIn = "", idle = "", open = "", boxSkin = "";

    /// <summary>Dust where it lands, and what flies out of it.</summary>
    public Particles? smokeFx, openFx;

    /// <summary>The box has landed, and it has opened.</summary>
    public event Action? OnEndStart, OnEndOpening;

    public GiftBoxState giftBoxState { get; private set; }

    public void OnStartOpening()
    {
        if (giftBoxState != GiftBoxState.IDLE) return;
        giftBoxState = GiftBoxState.OPEN;
        openFx?.Play();
        giftBoxSkeleton.Play(open, track: Movement).OnComplete = () =>
        {
            giftBoxSkeleton.Owner.ActiveSelf = false;
            OnEndOpening?.Invoke();
        };
    }

    protected override void OnEnable()
    {
        giftBoxSkeleton.Owner.ActiveSelf = true;
        giftBoxState = GiftBoxState.START;
        giftBoxSkeleton.Play(showIn, track: Movement).OnComplete = Land;
        if (boxSkin != "") giftBoxSkeleton.Play(boxSkin, track: Look);
    }

    protected override void OnDisable() => giftBoxSkeleton.ClearTracks();

    void Land()
    {
        smokeFx?.Play();
        giftBoxState = GiftBoxState.IDLE;
        giftBoxSkeleton.Play(idle, loop: true, track: Movement);
        OnEndStart?.Invoke();
    }
}
