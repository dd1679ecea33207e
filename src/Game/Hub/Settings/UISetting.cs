namespace PimbrelMain;

/// <summary>The switches for music, sound and vibration in a settings popup.</summary>
public class UISetting : Component
{
    public required Button music, sound, vibrate;
    public required Image musicTrans, soundTrans, vibrateTrans;
    public Sprite[] musicSprite = OnAndOff("icon-music");
    public Sprite[] soundSprite = OnAndOff("icon-sound");
    public Sprite[] vibrateSprite = OnAndOff("icon-vibration");
    public Sprite[] btnSprite = OnAndOff("switch");

    static SoundManager Sounds => SoundManager.Instance;

    public void UpdateUI()
    {
        Show(music, musicTrans, musicSprite, Sounds.onMusic);
        Show(sound, soundTrans, soundSprite, Sounds.onSound);
        Show(vibrate, vibrateTrans, vibrateSprite, Sounds.onVibrate);
    }

    public void OnClickMusic() => ToggleSetting(Sounds.onMusic, Sounds.OnMusic, Sounds.OffMusic);
    public void OnClickSound() => ToggleSetting(Sounds.onSound, Sounds.OnSound, Sounds.OffSound);
    public void OnClickVibrate() => ToggleSetting(Sounds.onVibrate, Sounds.OnVibrate, Sounds.OffVibrate);

    protected override void OnCreate()
    {
        music.Clicked += OnClickMusic;
        sound.Clicked += OnClickSound;
        vibrate.Clicked += OnClickVibrate;
    }

    protected override void OnEnable() => UpdateUI();

    // The click follows the change, so that switching the effects off is silent.
    void ToggleSetting(bool isOn, Action on, Action off)
    {
        if (isOn) off();
        else on();
        UpdateUI();
        Sounds.PlaySFX("Click");
    }

    void Show(Button button, Image icon, Sprite[] icons, bool isOn)
    {
        var index = isOn ? 0 : 1;
        button.Get<Image>().Sprite = btnSprite[index];
        icon.Sprite = icons[index];
    }

    static Sprite[] OnAndOff(string name) => [Assets.Sprite($"art/ui/{name}-on"), Assets.Sprite($"art/ui/{name}-off")];
}
