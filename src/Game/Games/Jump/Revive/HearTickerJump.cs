namespace PimbrelJump;

/// <summary>Shows the player's hammers and tickets inside the jump game.</summary>
public sealed class HearTickerJump : Component
{
    public static HearTickerJump? Instance { get; private set; }

    public CountingText Heart = null!, Ticket = null!;

    /// <summary>Runs after each refresh.</summary>
    public Action? _callGameUI;

    public void ChangeValue()
    {
        Heart.CountTo(global::PimbrelMain.Manager.Instance.GetHeart());
        Ticket.CountTo(global::PimbrelMain.Manager.Instance.GetTicket());
        _callGameUI?.Invoke();
    }

    protected override void OnCreate()
    {
        if (!Instance.Exists()) Instance = this;
    }

    protected override void OnStart() => ChangeValue();

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
