namespace Fazzle;

/// <summary>Settings that the levels of both voice games share.</summary>
class VoiceLevel : DataMiniGame
{
    /// <summary>Scaled loudness above which a voice counts; the noise of any room scales to about 2.</summary>
    public float quietest = 14;

    /// <summary>Scaled loudness above which a voice is too loud.</summary>
    public float loudest = 240;

    /// <summary>Where a hand shows how to play by taps, in layout pixels.</summary>
    public Vector2? tapHand;
}
