namespace PimbrelMain;

/// <summary>Layout of the settings popup.</summary>
static class SettingsScreen
{
    public static SceneObject Build(SceneObject popups, Action close)
    {
        var window = popups.HubPopup("Settings", "settings_title", 860, 900, close, "popup-2", "ribbon-tangerine");
        var (music, musicSign) = Row(window, "music", 190);
        var (sound, soundSign) = Row(window, "sound", 0);
        var (vibration, vibrationSign) = Row(window, "vibration", -190);
        window.Parent!.Add<UISetting>(s =>
        {
            (s.music, s.sound, s.vibrate) = (music, sound, vibration);
            (s.musicTrans, s.soundTrans, s.vibrateTrans) = (musicSign, soundSign, vibrationSign);
            (s.musicSprite, s.soundSprite, s.vibrateSprite) = (Pair("icon-music"), Pair("icon-sound"), Pair("icon-vibration"));
            s.btnSprite = Pair("switch");
        });
        return window.Parent;
    }

    static (Button Switch, Image Sign) Row(SceneObject window, string name, float y)
    {
        var row = window.Ui(name, 0, y - 40, 720, 166).Picture("art/ui/card");
        var sign = row.Ui("Ground", -270, 0, 116, 116).Picture("art/ui/round-grape").Ui("Sign", 0, 4, 72, 72).Picture($"art/ui/icon-{name}-on");
        row.Ui("Name", -40, 0, 300, 70).Words("settings_" + name, 50, align: Align.Left);
        var turn = row.Ui("Switch", 240, 0, 180, 94).Picture("art/ui/switch-on").OnTap(null);
        return (turn.Get<Button>()!, sign.Get<Image>()!);
    }

    static Sprite[] Pair(string name) => [Assets.Sprite($"art/ui/{name}-on"), Assets.Sprite($"art/ui/{name}-off")];
}
