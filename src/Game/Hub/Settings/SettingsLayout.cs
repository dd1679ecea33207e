using Hub;
using Startup;

namespace PimbrelMain;

/// <summary>Layout of the settings popup.</summary>
static class SettingsLayout
{
    public static SceneObject Build(SceneObject popups, Action close)
    {
        var window = popups.HubPopup("Settings", "settings_title", 860, 1000, close, "popup-2", "ribbon-tangerine");
        var rows = window.UiFill("Rows", new Border(0, 0, 0, 160)).Column(24);
        var music = AddSwitch(rows, "music");
        var sound = AddSwitch(rows, "sound");
        var vibration = AddSwitch(rows, "vibration");
        window.Parent!.Add(new UISetting
        {
            music = music.Switch,
            musicTrans = music.Icon,
            sound = sound.Switch,
            soundTrans = sound.Icon,
            vibrate = vibration.Switch,
            vibrateTrans = vibration.Icon,
        });

        var languages = Languages(popups);
        var language = Row(rows, "language", "art/hub/icon-language", 96).OnTap(() =>
        {
            SoundManager.Instance.PlaySFX("Click");
            languages.OpenPopup();
        });
        language.Ui("Open", 262, 0, 108, 108).Picture("art/ui/round-sky").Icon("art/ui/icon-next", 56, 3, 4);
        window.Ui("OtherGames", 0, -690, 860, 300).OtherGames(4);
        return window.Parent;
    }

    /// <summary>Adds a row with an icon and a switch; the name is also that of its art and of its text key.</summary>
    public static (Button Switch, Image Icon) AddSwitch(SceneObject rows, string name)
    {
        var row = Row(rows, name, $"art/ui/icon-{name}-on", 72);
        var toggle = row.Ui("Switch", 240, 0, 180, 94).Picture("art/ui/switch-on").OnTap(null).Get<Button>();
        row.OnTap(() => toggle.Clicked?.Invoke());
        return (toggle, row.Get("Icon").Get<Image>());
    }

    static SceneObject Row(SceneObject rows, string name, string icon, float iconSize)
    {
        var row = rows.Ui(name, width: 730, height: 166).Picture("art/ui/card");
        var background = row.Ui("Background", -275, 0, 116, 116).Picture("art/ui/round-grape");
        background.Ui("Icon", 0, 4, iconSize, iconSize).Picture(icon).Get<Image>().KeepProportions = true;
        row.Ui("Name", -20, 0, 340, 70).TextByKey("settings_" + name, 50, align: Align.Left);
        return row;
    }

    static SceneObject Languages(SceneObject popups)
    {
        var window = popups.HubPopup("Languages", "language_title", 900, LanguageLayout.Height, null, "popup-2", "ribbon-tangerine");
        LanguageLayout.Fill(window).Clicked += () => window.Parent!.ClosePopup();
        return window.Parent!;
    }
}
