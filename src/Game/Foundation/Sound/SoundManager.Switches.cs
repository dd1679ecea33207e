using duzero.sdk;

/// <summary>The player's three switches: music, sound and vibration.</summary>
public partial class SoundManager
{
    public bool onMusic { get => IsEnabled("Music"); set => Store("Music", value); }
    public bool onSound { get => IsEnabled("Sound"); set => Store("Sound", value); }

    public bool onVibrate
    {
        get => IsEnabled("Vibrate");
        set
        {
            Store("Vibrate", value);
            // The code for the device reads its own copy of this setting.
            PlayerPrefsUtil.VibrationSetting = value ? 1 : 0;
        }
    }

    public void OnMusic() => SwitchMusic(true);
    public void OffMusic() => SwitchMusic(false);
    public void OnSound() => SwitchSound(true);
    public void OffSound() => SwitchSound(false);
    public void OnVibrate() => onVibrate = true;
    public void OffVibrate() => onVibrate = false;

    public void UpdateAudio()
    {
        SwitchMusic(onMusic);
        SwitchSound(onSound);
        onVibrate = onVibrate;
    }

    void SwitchMusic(bool on)
    {
        foreach (var source in audioSources) source.Volume = on ? MusicVolume : 0;
        onMusic = on;
    }

    void SwitchSound(bool on)
    {
        foreach (var source in sfxSources) source.Volume = on ? 1 : 0;
        onSound = on;
    }

    static bool IsEnabled(string key)
    {
        if (!Prefs.Has(key)) Prefs.SetInt(key, 1);
        return Prefs.GetInt(key, 1) != 0;
    }

    static void Store(string key, bool on) => Prefs.SetInt(key, on ? 1 : 0);
}
