/// <summary>The ticket and hammer counters of the merge game; they count up to a new balance. Nothing in the game uses this.</summary>
public sealed class ResourceUI : Component
{
    public Label? ticketText, hammerText;

    protected override void OnEnable()
    {
        // Subscribing only when the label is set is what lets UpdateTicket and UpdateHammerText
        // use it without a null check.
        if (ticketText != null) DataManager.OnAddTicket += UpdateTicket;
        if (hammerText != null) DataManager.OnAddHammer += UpdateHammerText;
        SetUp();
    }

    protected override void OnDisable()
    {
        // Removing a handler that was never added does nothing, so a missing label needs no check
        // here.
        DataManager.OnAddTicket -= UpdateTicket;
        DataManager.OnAddHammer -= UpdateHammerText;
        Tweens.Kill(this, complete: true);
    }

    public void SetUp()
    {
        SetText(ticketText, DataManager.Ticket);
        SetText(hammerText, DataManager.BuildingHammer);
    }

    void UpdateTicket(int current, int newValue, float delay) => Count(ticketText!, current, newValue, delay);
    void UpdateHammerText(int current, int newValue, float delay) => Count(hammerText!, current, newValue, delay);

    void Count(Label text, int from, int to, float delay)
    {
        // Ends a count still running on this label, so that two tweens don't write to it in turn.
        // The other label's count goes on, as this looks for the label and not for the id that
        // both share.
        Tweens.Kill(text);
        Tweening.Count(from, to, 1, value => SetText(text, value), text).Delay(delay).Ease(Ease.OutQuart).Id(this);
    }

    static void SetText(Label? text, int value) => text?.SetValue(value);
}
