/// <summary>A game's pause popup with its three switches. What its other buttons do is the game's own.</summary>
public abstract class PausePanel : Component
{
    public Button music = null!, sound = null!, vibrate = null!, continueBtn = null!, closeBtn = null!, homeBtn = null!;

    /// <summary>The signs on the switches.</summary>
    public Image musicTrans = null!, soundTrans = null!, vibrateTrans = null!;

    /// <summary>Pictures for on and off.</summary>
    public Sprite[] musicSprite = [], soundSprite = [], vibrateSprite = [], btnSprite = [];
    public PopupEntrance popupPanel = null!;

    static SoundManager Switches => SoundManager.Instance;

    protected override void OnCreate()
    {
        music.Clicked += OnClickMusic;
        sound.Clicked += OnClickSound;
        vibrate.Clicked += OnClickVibrate;
    }

    protected override void OnEnable() => UpdateUI();

    public virtual void UpdateUI()
    {
        Show(music, musicTrans, musicSprite, Switches.onMusic);
        Show(sound, soundTrans, soundSprite, Switches.onSound);
        Show(vibrate, vibrateTrans, vibrateSprite, Switches.onVibrate);
    }

    public void OnClickMusic()
    {
        if (Switches.onMusic) Switches.OffMusic();
        else Switches.OnMusic();
        UpdateUI();
    }

    public void OnClickSound()
    {
        if (Switches.onSound) Switches.OffSound();
        else Switches.OnSound();
        UpdateUI();
    }

    public void OnClickVibrate()
    {
        if (Switches.onVibrate) Switches.OffVibrate();
        else Switches.OnVibrate();
        UpdateUI();
    }

    void Show(Button button, Image sign, Sprite[] signs, bool isOn)
    {
        button.Get<Image>()!.Sprite = btnSprite[isOn ? 0 : 1];
        sign.Sprite = signs[isOn ? 0 : 1];
    }
}
