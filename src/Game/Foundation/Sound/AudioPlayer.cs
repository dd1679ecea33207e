/// <summary>Plays one clip on its own object, by default as soon as it is created. Nothing in the game uses this.</summary>
public sealed class AudioPlayer : Component
{
    public bool playOnAwake = true;
    public bool playOneShot;
    public bool isLoop;
    public float volume = 1;
    public Clip? audioClip;

    public AudioSource audioSource { get; private set; } = null!;

    public void Play()
    {
        if (AudioManager.MusicSetting != 1 || playOneShot) return;
        audioSource.Clip = audioClip;
        audioSource.Loop = isLoop;
        audioSource.Volume = volume;
        audioSource.Play();
    }

    public void PlayOneShot(float volume)
    {
        if (AudioManager.SoundSetting == 1 && playOneShot && audioClip != null) audioSource.PlayOneShot(audioClip, volume);
    }

    public void Stop() => audioSource.Stop();

    public void AdjustVolume(float volume)
    {
        this.volume = volume;
        audioSource.Volume = volume;
    }

    protected override void OnCreate()
    {
        audioSource = Owner.GetOrAdd<AudioSource>();
        if (!playOnAwake) return;
        Play();
        PlayOneShot(volume);
    }
}
