namespace Games;

/// <summary>Layout of a game's pause popup.</summary>
public static class PauseLayout
{
    public static T Build<T>(SceneObject layer) where T : PausePanel, new()
    {
        var popup = layer.Ui("Pause");
        popup.ActiveSelf = false;
        var window = popup.Window("jump_pause", 860, 900, static () => { }, "popup-2", "ribbon-grape");
        var switches = SoundSwitches.Build(window, 165);
        var continueButton = window.ClickButton("Continue", 0, -95, 520, 160, "leaf", "continue", "icon-play");
        var homeButton = window.ClickButton("Home", 0, -285, 520, 160, "sky", "jump_home", "icon-home");
        return popup.Add(new T
        {
            switches = switches,
            continueBtn = continueButton,
            closeBtn = window.CloseButton(),
            homeBtn = homeButton,
            popupPanel = popup.Growing(),
        });
    }
}
