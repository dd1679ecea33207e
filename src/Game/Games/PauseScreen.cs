/// <summary>Layout of a game's pause popup: three switches, on with the game, home.</summary>
public static class PauseScreen
{
    const float SwitchStep = 230;

    public static T Build<T>(SceneObject layer) where T : PausePanel, new()
    {
        var popup = layer.Ui("Pause");
        popup.ActiveSelf = false;
        var window = popup.Window("jump_pause", 860, 900, static () => { }, "popup-2", "ribbon-grape");
        var music = Switch(window, "Music", -SwitchStep, "settings_music");
        var sound = Switch(window, "Sound", 0, "settings_sound");
        var vibration = Switch(window, "Vibration", SwitchStep, "settings_vibration");
        var go = window.ClickButton("Continue", 0, -95, 520, 160, "leaf", "continue", "icon-play");
        var home = window.ClickButton("Home", 0, -285, 520, 160, "sky", "jump_home", "icon-home");
        return popup.Add<T>(p =>
        {
            p.closeBtn = window.CloseButton();
            (p.music, p.sound, p.vibrate, p.continueBtn, p.homeBtn) = (music, sound, vibration, go, home);
            (p.musicTrans, p.soundTrans, p.vibrateTrans) = (SignOf(music), SignOf(sound), SignOf(vibration));
            (p.musicSprite, p.soundSprite, p.vibrateSprite) = (OnAndOff("icon-music-"), OnAndOff("icon-sound-"), OnAndOff("icon-vibration-"));
            p.btnSprite = [Assets.Sprite("art/ui/round-leaf"), Assets.Sprite("art/ui/round-fog")];
            p.popupPanel = popup.Get<PopupEntrance>()!;
        });
    }

    static Button Switch(SceneObject window, string name, float x, string textKey)
    {
        var button = window.Ui(name, x, 200, 168, 168).Picture("art/ui/round-leaf").Tappable();
        button.Ui("Sign", 0, 6, 96, 96).Picture("art/ui/icon-music-on");
        window.Ui(name + "Text", x, 75, SwitchStep - 12, 56).Words(textKey, 36);
        return button.Get<Button>()!;
    }

    static Image SignOf(Button button) => button.Owner.Find("Sign")!.Get<Image>()!;

    static Sprite[] OnAndOff(string name) => [Assets.Sprite($"art/ui/{name}on"), Assets.Sprite($"art/ui/{name}off")];
}
