namespace Games;

/// <summary>A game's pause popup: sound switches, continue and home. Each game adds what its buttons do.</summary>
public abstract class PausePanel : Component
{
    public SoundSwitches switches = null!;
    public Button continueBtn = null!, closeBtn = null!, homeBtn = null!;
    public PopupRoot popupPanel = null!;
}
