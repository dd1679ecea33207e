/// <summary>The player's three switches on a game's pause popup: music, sound and vibration.</summary>
public sealed class SoundSwitches : Component
{
    static readonly string[] names = ["music", "sound", "vibration"];

    readonly List<(Button Switch, Image Sign, string Name)> switches = [];

    /// <summary>Runs after a switch was turned.</summary>
    public Action? Turned;

    /// <summary>Builds a row of round buttons with their names below.</summary>
    public static SoundSwitches Build(SceneObject window, float y, float step = 230)
    {
        var row = window.Ui("Switches", 0, y, 3 * step, 250);
        var switches = row.Add<SoundSwitches>();
        for (var i = 0; i < names.Length; i++)
        {
            var (name, x) = (names[i], (i - 1) * step);
            var button = row.Ui(name, x, 35, 168, 168).Picture("art/ui/round-leaf").Tappable(() => switches.Turn(name));
            var sign = button.Ui("Sign", 0, 6, 96, 96).Picture($"art/ui/icon-{name}-on").Get<Image>()!;
            row.Ui(name + "Text", x, -90, step - 12, 56).Words("settings_" + name, 36);
            switches.switches.Add((button.Get<Button>()!, sign, name));
        }
        return switches;
    }

    protected override void OnEnable() => Show();

    void Turn(string name)
    {
        var sound = SoundManager.Instance;
        switch (name)
        {
            case "music": if (sound.onMusic) sound.OffMusic(); else sound.OnMusic(); break;
            case "sound": if (sound.onSound) sound.OffSound(); else sound.OnSound(); break;
            default: sound.onVibrate = !sound.onVibrate; break;
        }
        Show();
        Turned?.Invoke();
    }

    void Show()
    {
        if (SoundManager.Instance is not { } sound) return;
        foreach (var (button, sign, name) in switches)
        {
            var isOn = name switch { "music" => sound.onMusic, "sound" => sound.onSound, _ => sound.onVibrate };
            button.Get<Image>()!.Sprite = Assets.Sprite(isOn ? "art/ui/round-leaf" : "art/ui/round-fog");
            sign.Sprite = Assets.Sprite($"art/ui/icon-{name}-{(isOn ? "on" : "off")}");
        }
    }
}
