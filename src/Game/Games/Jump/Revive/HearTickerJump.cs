using System.Globalization;

namespace PimbrelJump;

/// <summary>Shows the player's hammers and tickets inside the jump game.</summary>
public sealed class HearTickerJump : Component
{
    public static HearTickerJump? Instance { get; private set; }

    public Label Heart = null!, Ticket = null!;

    /// <summary>Runs after each refresh.</summary>
    public Action? _callGameUI;

    public void ChangeValue()
    {
        Heart.Text = global::PimbrelMain.Manager.Instance.GetHeart().ToString(CultureInfo.InvariantCulture);
        Ticket.Text = global::PimbrelMain.Manager.Instance.GetTicket().ToString(CultureInfo.InvariantCulture);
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
