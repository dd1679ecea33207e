namespace Engine;

public sealed partial class AudioSource
{
    readonly List<Voice> voices = [];
    bool isPaused;

    public bool IsPlaying => !isPaused && voices.Exists(static v => !v.IsOver);

    /// <summary>Plays its clip from the beginning.</summary>
    public void Play()
    {
        Stop();
        if (Clip != null) Begin(Clip, 1, canLoop: true);
    }

    /// <summary>Plays a clip once over whatever else plays.</summary>
    public void PlayOneShot(Clip clip, float volume = 1)
    {
        if (isPaused) Stop();
        Begin(clip, volume, canLoop: false);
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

    void Begin(Clip clip, float volume, bool canLoop)
    {
        if (!IsLive) return;
        voices.RemoveAll(static v => v.IsOver);
        var voice = new Voice(clip.Open(), this, volume, canLoop);
        voices.Add(voice);
        Mixer.Add(voice);
    }

    void SetPaused(bool paused)
    {
        isPaused = paused && voices.Count > 0;
        foreach (var voice in voices) voice.IsPaused = paused;
    }
}
