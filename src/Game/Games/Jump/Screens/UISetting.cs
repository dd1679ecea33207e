namespace PimbrelJump;

/// <summary>The pause popup: the sound switches, on with the run, or home. The run stands still while it is shown.</summary>
public sealed class UISetting : Component
{
    public Button music = null!, sound = null!, vibrate = null!, continueBtn = null!, closeBtn = null!, homeBtn = null!;

    /// <summary>The signs on the three switches.</summary>
    public Image musicTrans = null!, soundTrans = null!, vibrateTrans = null!;

    /// <summary>Pictures for on and off.</summary>
    public Sprite[] musicSprite = [], soundSprite = [], vibrateSprite = [], btnSprite = [];
    public PopupEntrance popupPanel = null!;

    static GameManager Game => GameManager.Instance!;

    protected override void OnCreate()
    {
        music.Clicked += OnClickMusic;
        sound.Clicked += OnClickSound;
        vibrate.Clicked += OnClickVibrate;
        continueBtn.Clicked += Continue;
        closeBtn.Clicked += Close;
        homeBtn.Clicked += Home;
    }

    protected override void OnEnable()
    {
        Game.Pause();
        UpdateUI();
    }

    public void AnimatedUI() => popupPanel.Open();

    public void UpdateUI()
    {
        var switches = SoundManager.Instance;
        Show(music, musicTrans, musicSprite, switches.onMusic);
        Show(sound, soundTrans, soundSprite, switches.onSound);
        Show(vibrate, vibrateTrans, vibrateSprite, switches.onVibrate);
        AudioController.Instance?.UpdateSound();
        AudioController.Instance?.UpdateMusic();
    }

    public void OnClickMusic()
    {
        if (SoundManager.Instance.onMusic) SoundManager.Instance.OffMusic();
        else SoundManager.Instance.OnMusic();
        UpdateUI();
    }

    public void OnClickSound()
    {
        if (SoundManager.Instance.onSound) SoundManager.Instance.OffSound();
        else SoundManager.Instance.OnSound();
        UpdateUI();
    }

    public void OnClickVibrate()
    {
        if (SoundManager.Instance.onVibrate) SoundManager.Instance.OffVibrate();
        else SoundManager.Instance.OnVibrate();
        UpdateUI();
    }

    public void Continue() => popupPanel.Leave(Game.Resume);

    /// <summary>Closes as <see cref="Continue"/> does.</summary>
    public void Close() => Continue();

    /// <summary>Leaves without an ad and without counting the visit.</summary>
    public void Home()
    {
        if (popupPanel.IsLeaving) return;
        Game.Resume();
        global::Pimbrel.GameManager.Instance?.exit();
        Physics.Gravity = Physics.NormalGravity;
    }

    void Show(Button button, Image sign, Sprite[] signs, bool isOn)
    {
        button.Get<Image>()!.Sprite = btnSprite[isOn ? 0 : 1];
        sign.Sprite = signs[isOn ? 0 : 1];
    }
}
