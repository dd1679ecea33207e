namespace Fazzle;

class VoiceLevel : DataMiniGame
{
    /// <summary>How loud a voice must be, and from where on it is too loud. The room itself is 2, whatever room it is.</summary>
    public float quietest = 14, loudest = 240;

    /// <summary>Where a hand shows how to play by taps, in pixels of the picture.</summary>
    public Vector2? tapHand;
}
