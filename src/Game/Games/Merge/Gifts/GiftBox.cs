/// <summary>A gift box that drops in, waits, and opens on request.</summary>
public sealed class GiftBox : Component
{
    const int Movement = 0, Skin = 1;

    public required RigRenderer giftBoxSkeleton;

    /// <summary>Name of the animation in which the box drops in.</summary>
    public required string showIn;

    /// <summary>Name of the animation that repeats while the box waits.</summary>
    public required string idle;

    /// <summary>Name of the animation in which the box opens.</summary>
    public required string open;

    /// <summary>Name of the animation that sets the box's skin, if it has one.</summary>
    public string boxSkin = "";

    /// <summary>Name of the animation event at which the lid flies off.</summary>
    public required string playfx;

    /// <summary>Name of the animation event at which the box hits the ground.</summary>
    public required string boxJump;

    /// <summary>The confetti that flies out of the box.</summary>
    public required Particles openFx;

    /// <summary>The dust where the box lands.</summary>
    public required Particles smokeFx;

    /// <summary>Raised when the box has landed.</summary>
    public event Action? OnEndStart;

    /// <summary>Raised when the box has opened.</summary>
    public event Action? OnEndOpening;

    public GiftBoxState giftBoxState { get; private set; }

    public void OnStartOpening()
    {
        if (giftBoxState != GiftBoxState.IDLE) return;
        giftBoxState = GiftBoxState.OPEN;
        giftBoxSkeleton.Play(open, track: Movement).OnComplete = () =>
        {
            giftBoxSkeleton.Owner.ActiveSelf = false;
            OnEndOpening?.Invoke();
        };
    }

    protected override void OnCreate() => giftBoxSkeleton.EventPassed += eventName =>
    {
        if (eventName == playfx) openFx.Play();
        else if (eventName == boxJump) smokeFx.Play();
    };

    protected override void OnEnable()
    {
        giftBoxSkeleton.Owner.ActiveSelf = true;
        giftBoxState = GiftBoxState.START;
        giftBoxSkeleton.Play(showIn, track: Movement).OnComplete = Land;
        if (boxSkin != "") giftBoxSkeleton.Play(boxSkin, track: Skin);
    }

    protected override void OnDisable() => giftBoxSkeleton.ClearTracks();

    void Land()
    {
        giftBoxState = GiftBoxState.IDLE;
        giftBoxSkeleton.Play(idle, loop: true, track: Movement);
        OnEndStart?.Invoke();
    }
}
