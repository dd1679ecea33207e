/// <summary>Watches reward videos that pay enough, up to a few in a sitting.</summary>
sealed class Viewer(Finger finger, Mishap mishap)
{
    const int MostVideos = 2, LeastGain = 3;
    const float ShareOfKills = 0.05f, SecondsOfVideo = 4;

    int videos;

    /// <summary>Returns whether a gain of this many hammers or tickets is worth a video.</summary>
    public bool Wants(int gain) => videos < MostVideos && gain >= LeastGain;

    /// <summary>Taps a button that shows a video, if the gain is worth it.</summary>
    public bool Watch(string button, int gain)
    {
        if (!Wants(gain)) return false;
        Begin();
        return finger.Tap(button);
    }

    public void Begin()
    {
        videos++;
        mishap.Threaten(ShareOfKills, SecondsOfVideo);
    }
}
