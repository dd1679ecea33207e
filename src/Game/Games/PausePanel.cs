namespace Games;

/// <summary>A game's pause popup: sound switches, continue and home. Each game decides what its buttons do.</summary>
public abstract class PausePanel : Component
{
    protected SoundSwitches switches = null!;
    protected Button continueBtn = null!, closeBtn = null!, homeBtn = null!;
    protected PopupRoot popupPanel = null!;

    public static T Build<T>(SceneObject layer) where T : PausePanel, new()
    {
        var popup = layer.Ui("Pause");
        popup.ActiveSelf = false;
        var window = popup.Window("jump_pause", 860, 900, static () => { }, "popup-2", "ribbon-grape");
        return popup.Add(new T
        {
            switches = SoundSwitches.Build(window, 165),
            continueBtn = window.ClickButton("Continue", 0, -95, 520, 160, "leaf", "continue", "icon-play"),
            homeBtn = window.ClickButton("Home", 0, -285, 520, 160, "sky", "jump_home", "icon-home"),
            closeBtn = window.CloseButton(),
            popupPanel = popup.Growing(),
        });
    }
}
