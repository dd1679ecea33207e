namespace Games;

/// <summary>The player's three switches on a game's pause popup: music, sound and vibration.</summary>
public sealed class SoundSwitches : Component
{
    static readonly string[] names = ["music", "sound", "vibration"];

    public Action? Toggled;

    readonly List<(Button Button, Image Icon, string Name)> buttons = [];

    /// <summary>Builds a row of round buttons with their names below.</summary>
    public static SoundSwitches Build(SceneObject window, float y, float step = 230)
    {
        var row = window.Ui("Switches", 0, y, 3 * step, 250);
        var switches = row.Add<SoundSwitches>();
        for (var i = 0; i < names.Length; i++)
        {
            var name = names[i];
            var x = (i - 1) * step;
            var button = row.Ui(name, x, 35, 168, 168).Picture("art/ui/round-leaf").Tappable(() => switches.Toggle(name));
            var icon = button.Ui("Sign", 0, 6, 96, 96).Picture($"art/ui/icon-{name}-on").Get<Image>();
            row.Ui(name + "Text", x, -90, step - 12, 56).TextByKey("settings_" + name, 36);
            switches.buttons.Add((button.Get<Button>(), icon, name));
        }
        return switches;
    }

    protected override void OnEnable() => Show();

    void Toggle(string name)
    {
        var sound = SoundManager.Instance;
        switch (name)
        {
            case "music" when sound.onMusic: sound.OffMusic(); break;
            case "music": sound.OnMusic(); break;
            case "sound" when sound.onSound: sound.OffSound(); break;
            case "sound": sound.OnSound(); break;
            default: sound.onVibrate = !sound.onVibrate; break;
        }
        Show();
        Toggled?.Invoke();
    }

    void Show()
    {
        if (SoundManager.Instance is not { } sound) return;
        foreach (var (button, icon, name) in buttons)
        {
            var isOn = name switch { "music" => sound.onMusic, "sound" => sound.onSound, _ => sound.onVibrate };
            button.Get<Image>().Sprite = Assets.Sprite(isOn ? "art/ui/round-leaf" : "art/ui/round-fog");
            icon.Sprite = Assets.Sprite($"art/ui/icon-{name}-{(isOn ? "on" : "off")}");
        }
    }
}
