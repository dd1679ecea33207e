/// <summary>Watches reward videos that pay enough, up to a few in a session.</summary>
sealed class Viewer(Finger finger, GameKiller killer)
{
    const int MaxVideos = 2, MinGain = 3;
    const float KillProbability = 0.05f, VideoSeconds = 4;

    int videos;

    /// <summary>Returns whether a gain of this many hammers or tickets is worth a video.</summary>
    public bool IsWorthVideo(int gain) => videos < MaxVideos && gain >= MinGain;

    /// <summary>Taps a button that shows a video, if the gain is worth it.</summary>
    public bool Watch(string button, int gain)
    {
        if (!IsWorthVideo(gain)) return false;
        BeginVideo();
        return finger.Tap(button);
    }

    public void BeginVideo()
    {
        videos++;
        killer.MaybeKill(KillProbability, VideoSeconds);
    }
}
