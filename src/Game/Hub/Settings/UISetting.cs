namespace PimbrelMain;

/// <summary>The switches for music, sound and vibration in a settings popup.</summary>
public class UISetting : Component
{
    public Button music = null!, sound = null!, vibrate = null!;
    public Image musicTrans = null!, soundTrans = null!, vibrateTrans = null!;

    /// <summary>Sprites for on and off.</summary>
    public Sprite[] musicSprite = [], soundSprite = [], vibrateSprite = [], btnSprite = [];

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
}
