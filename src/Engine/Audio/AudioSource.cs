namespace Engine;

/// <summary>
/// Plays one clip at a time, and any number of short ones over it. Changed settings also apply to clips that are already playing.
/// </summary>
public sealed class AudioSource : Component
{
    readonly List<Voice> voices = [];
    bool isPaused;

    public Clip? Clip { get; set; }
    public bool Loop { get; set; }
    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    public bool Mute { get; set; }
    public bool PlayOnEnable { get; set; }

    public bool IsPlaying => !isPaused && IsBusy;

    /// <summary>Whether a clip is playing or paused.</summary>
    public bool IsBusy => voices.Exists(static v => !v.IsOver);

    /// <summary>Plays its clip from the beginning.</summary>
    public void Play()
    {
        Stop();
        if (Clip != null) Begin(Clip, 1, canLoop: true);
    }

    /// <summary>
    /// Plays a clip once over whatever else is playing; its pitch multiplies the source's. A paused source is stopped first.
    /// </summary>
    public void PlayOneShot(Clip clip, float volume = 1, float pitch = 1)
    {
        if (isPaused) Stop();
        Begin(clip, volume, canLoop: false, pitch);
    }

    public void Stop()
    {
        foreach (var voice in voices) voice.IsEnding = true;
        voices.Clear();
        isPaused = false;
    }

    public void Pause() => SetPaused(true);
    public void Resume() => SetPaused(false);

    protected override void OnEnable()
    {
        if (PlayOnEnable) Play();
    }

    protected override void OnDisable() => Stop();

    void Begin(Clip clip, float volume, bool canLoop, float pitch = 1)
    {
        if (!IsLive) return;
        voices.RemoveAll(static v => v.IsOver);
        var voice = new Voice(clip.Open(), this, volume, pitch, canLoop);
        voices.Add(voice);
        Mixer.Add(voice);
    }

    void SetPaused(bool paused)
    {
        isPaused = paused && voices.Count > 0;
        foreach (var voice in voices) voice.IsPaused = paused;
    }
}
