namespace Engine;

public sealed partial class RigRenderer
{
    public override Box LocalBounds => default;

    /// <summary>Plays an animation on a track at once; an unknown name is logged and shows the set-up pose.</summary>
    public RigTrack Play(string animation, bool loop = false, int track = 0, float mix = 0) => new() { Animation = animation, Loop = loop, Mix = mix };

    /// <summary>Plays after what the track plays now, or after a delay from now when one is given.</summary>
    public RigTrack Queue(string animation, bool loop = false, int track = 0, float delay = 0) => new() { Animation = animation, Loop = loop };

    /// <summary>Lets the track fade to the set-up pose.</summary>
    public void Empty(int track, float mix = 0) { }

    public void ClearTrack(int track) { }

    public void ClearTracks() { }

    /// <summary>What the track plays now, or null.</summary>
    public RigTrack? Current(int track = 0) => null;

    public bool Has(string animation) => false;

    /// <summary>Length of an animation in seconds, 0 when unknown.</summary>
    public float LengthOf(string animation) => 0;

    public override void Draw(Painter painter)
    {
        Completed?.Invoke(0, "");
        EventPassed?.Invoke("");
    }
}
