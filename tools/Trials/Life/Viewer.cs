/// <summary>Watches a video where it pays, a few in a sitting.</summary>
sealed class Viewer(Finger finger, Mishap mishap)
{
    const int MostVideos = 2, LeastGain = 3;
    const float ShareOfKills = 0.05f, SecondsOfVideo = 4;

    int videos;

    /// <summary>Whether he sits through a video for a gain of so many hammers or tickets.</summary>
    public bool Wants(int gain) => videos < MostVideos && gain >= LeastGain;

    /// <summary>Taps a button that leads to a video.</summary>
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
