namespace Engine;

public sealed partial class AudioSource
{
    public bool IsPlaying { get; private set; }

    /// <summary>Plays its clip from the beginning.</summary>
    public void Play() => IsPlaying = true;

    /// <summary>Plays a clip once over whatever else plays.</summary>
    public void PlayOneShot(Clip clip, float volume = 1) { }

    public void Stop() => IsPlaying = false;
    public void Pause() => IsPlaying = false;
    public void Resume() => IsPlaying = true;
}
