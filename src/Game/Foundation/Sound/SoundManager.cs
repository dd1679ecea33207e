using duzero.sdk;

/// <summary>Plays music and sound effects by name. Most sounds of the merge game are played by <see cref="AudioManager"/>.</summary>
public sealed class SoundManager : Component
{
    const int MusicSourceCount = 3;
    const int SfxSourceCount = 5;
    const float MusicVolume = 0.5f;

    public Sound[] musicSounds = [];
    public Sound[] sfxSounds = [];

    readonly List<AudioSource> audioSources = [];
    readonly List<AudioSource> sfxSources = [];

    /// <summary>Available once <see cref="SoundObjects.Build"/> has run.</summary>
    public static SoundManager Instance { get; private set; } = null!;

    public bool IsMusicPlaying => audioSources.Exists(static s => s.IsPlaying);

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

    /// <summary>Plays an effect once. Returns null if there is no such sound or all sources are busy.</summary>
    public AudioSource? PlaySFX(string name) =>
        Array.Find(sfxSounds, s => s.name == name) is { } sound ? PlaySFX(sound.audioClip, 1, 1) : null;

    public AudioSource? PlaySFX(Clip sound, float vol, float pitch)
    {
        // Paused effects will be resumed, so their sources are taken only if all are busy.
        var source = sfxSources.Find(static s => !s.IsBusy) ?? sfxSources.Find(static s => !s.IsPlaying);
        if (source == null) return null;
        if (onSound)
        {
            source.Volume = vol;
            source.Pitch = pitch;
        }
        source.Clip = sound;
        source.Play();
        return source;
    }

    /// <summary>Plays a piece of music in a loop, in addition to what is already playing.</summary>
    public void PlayMusic(string name)
    {
        if (Array.Find(musicSounds, s => s.name == name) is not { } sound) return;
        if (audioSources.Find(static s => !s.IsPlaying) is not { } source) return;
        source.Clip = sound.audioClip;
        source.Loop = true;
        source.Play();
    }

    public void StopMusic() => audioSources.ForEach(static s => s.Stop());
    public void PauseMusic() => audioSources.ForEach(static s => s.Pause());
    public void UnPauseMusic() => audioSources.ForEach(static s => s.Resume());
    public void StopSFX() => sfxSources.ForEach(static s => s.Stop());
    public void PauseSFX() => sfxSources.ForEach(static s => s.Pause());
    public void UnPauseSFX() => sfxSources.ForEach(static s => s.Resume());

    /// <summary>Stops the paused effects of a game that has closed.</summary>
    public void StopPausedSFX() => sfxSources.FindAll(static s => !s.IsPlaying).ForEach(static s => s.Stop());

    public void StopSFX(AudioSource? sfx)
    {
        if (sfx != null && sfxSources.Contains(sfx)) sfx.Stop();
    }

    /// <summary>Starts the hub's music and applies the player's switches.</summary>
    public void LoadAudioData()
    {
        PlayMusic("BGMain");
        UpdateAudio();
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
        PlayerPrefsUtil.VibrationSetting = onVibrate ? 1 : 0;
    }

    protected override void OnCreate()
    {
        if (!Instance.Exists()) Instance = this;
    }

    protected override void OnEnable()
    {
        if (audioSources.Count > 0) return;
        for (var i = 0; i < SfxSourceCount; i++) sfxSources.Add(Owner.Add<AudioSource>());
        for (var i = 0; i < MusicSourceCount; i++) audioSources.Add(Owner.Add<AudioSource>());
        LoadAudioData();
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null!;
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
        if (!Prefs.Has(key)) Prefs.SetBool(key, true);
        return Prefs.GetBool(key, fallback: true);
    }

    static void Store(string key, bool on) => Prefs.SetBool(key, on);
}
