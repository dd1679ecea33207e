using System.Collections;

/// <summary>Plays the sound of the merge game; its switches are those of the <see cref="SoundManager"/>.</summary>
public partial class AudioManager : Singleton<AudioManager>
{
    public AudioContainerSO commonSound = new();
    public AudioSource soundPlayer = null!;

    /// <summary>1 while music is on.</summary>
    public static int MusicSetting
    {
        get => SoundManager.Instance.onMusic ? 1 : 0;
        set { if (value == 1) SoundManager.Instance.OnMusic(); else SoundManager.Instance.OffMusic(); }
    }

    /// <summary>1 while effects are on.</summary>
    public static int SoundSetting
    {
        get => SoundManager.Instance.onSound ? 1 : 0;
        set { if (value == 1) SoundManager.Instance.OnSound(); else SoundManager.Instance.OffSound(); }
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

    protected override void OnCreate() => FillMusicPool();

    IEnumerator PlayDelayed(Clip audioClip, float pitch, float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        soundPlayer.Pitch = pitch;
        soundPlayer.PlayOneShot(audioClip);
    }
}
