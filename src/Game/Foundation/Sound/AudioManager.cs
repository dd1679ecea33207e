using System.Collections;

/// <summary>Plays the sound of the merge game; its switches are those of the <see cref="SoundManager"/>.</summary>
public sealed class AudioManager : Singleton<AudioManager>
{
    const int InitialSourceCount = 2;

    public required AudioContainerSO commonSound;
    public required AudioContainerSO musics;
    public required AudioSource soundPlayer;

    /// <summary>The source that <see cref="ResumeMusic"/> starts. Its object also gets all additional sources.</summary>
    public required AudioSource musicPlayer;

    readonly List<AudioSource> activeAudioSources = [];
    readonly List<AudioSource> inActiveAudioSources = [];

    /// <summary>1 while music is on.</summary>
    public static int MusicSetting
    {
        get => SoundManager.Instance.onMusic ? 1 : 0;
        set
        {
            if (value == 1) SoundManager.Instance.OnMusic();
            else SoundManager.Instance.OffMusic();
        }
    }

    /// <summary>1 while effects are on.</summary>
    public static int SoundSetting
    {
        get => SoundManager.Instance.onSound ? 1 : 0;
        set
        {
            if (value == 1) SoundManager.Instance.OnSound();
            else SoundManager.Instance.OffSound();
        }
    }

    public void EnableSound(bool status) => SoundSetting = status ? 1 : 0;

    public void PlayOneShot(string clipName, float volume = 1, float pitch = 1, float delay = 0)
    {
        if (SoundSetting == 1) PlayOneShot(commonSound.GetClip(clipName), volume, pitch, delay);
    }

    /// <summary>Plays an effect after some seconds of game time, always at full volume.</summary>
    public void PlayOneShot(Clip? audioClip, float volume = 1, float pitch = 1, float delay = 0)
    {
        if (SoundSetting == 1 && audioClip != null) Run(PlayDelayed(audioClip, pitch, delay));
    }

    public void StopSound() => soundPlayer.Stop();

    public void PlayMusic(string clipName, float volume = 1, bool isLoop = true) => PlayMusic(musics.GetClip(clipName), volume, isLoop);

    /// <summary>Plays a piece of music unless it is already playing. The volume is ignored; only the music switch counts.</summary>
    public void PlayMusic(Clip? clip, float volume = 1, bool isLoop = true)
    {
        FreeStoppedSources();
        if (clip == null || IsPlaying(clip.Name) != null) return;
        var source = GetAudioSource();
        source.Clip = clip;
        source.Loop = isLoop;
        source.Volume = MusicSetting;
        source.Play();
    }

    /// <summary>Returns the source that plays a piece, or null.</summary>
    public AudioSource? IsPlaying(string clipName) => activeAudioSources.Find(s => s.Clip?.Name == clipName);

    public AudioSource GetAudioSource()
    {
        if (inActiveAudioSources.Count == 0) inActiveAudioSources.Add(musicPlayer.Owner.Add<AudioSource>());
        var source = inActiveAudioSources[0];
        inActiveAudioSources.RemoveAt(0);
        activeAudioSources.Add(source);
        return source;
    }

    public void StopMusic(string musicName)
    {
        if (IsPlaying(musicName) is { } source) Free(source);
    }

    public void StopAllMusic()
    {
        while (activeAudioSources.Count > 0) Free(activeAudioSources[0]);
    }

    public void ResumeMusic() => musicPlayer.Play();

    public void EnableMusic(bool status)
    {
        MusicSetting = status ? 1 : 0;
        foreach (var source in activeAudioSources) source.Volume = MusicSetting;
    }

    protected override void OnCreate() => FillMusicPool();

    IEnumerator PlayDelayed(Clip audioClip, float pitch, float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        soundPlayer.Pitch = pitch;
        soundPlayer.PlayOneShot(audioClip);
    }

    void FillMusicPool()
    {
        for (var i = 0; i < InitialSourceCount; i++)
            inActiveAudioSources.Add(new SceneObject(nameof(musicPlayer), Owner).Add<AudioSource>());
    }

    /// <summary>Frees the sources of pieces that have ended, so that these can be played again.</summary>
    void FreeStoppedSources()
    {
        foreach (var source in activeAudioSources.FindAll(static s => !s.IsPlaying)) Free(source);
    }

    void Free(AudioSource source)
    {
        source.Stop();
        activeAudioSources.Remove(source);
        inActiveAudioSources.Add(source);
    }
}
