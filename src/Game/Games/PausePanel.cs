/// <summary>A game's pause popup: the sound switches, on with the game, or home. What its buttons do is the game's own.</summary>
public abstract class PausePanel : Component
{
    public SoundSwitches switches = null!;
    public Button continueBtn = null!, closeBtn = null!, homeBtn = null!;
    public PopupEntrance popupPanel = null!;
}
