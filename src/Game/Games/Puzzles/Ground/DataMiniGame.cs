/// <summary>Settings that all puzzle levels share, read from the level's file. Each game adds its own in a derived class.</summary>
public class DataMiniGame
{
    /// <summary>For level authors; the game doesn't use it.</summary>
    public string name = "";
    public int ID;

    /// <summary>Seconds; 0 is a level without a timer.</summary>
    public int timePlay;

    /// <summary>Hearts of a timed level: the number of tries before the game is over.</summary>
    public int countPlayAgain;

    /// <summary>Whether to show the frame's background, for a level without one of its own.</summary>
    public bool isShowBackground;

    /// <summary>Where a hand shows what to do, in layout pixels; such a level waits for a first touch.</summary>
    public Vector2? hand;

    /// <summary>Where the hand drags to, if it shows a drag.</summary>
    public Vector2? handTo;

    /// <summary>Whether the hand shows a long press, with a text that says so.</summary>
    public bool isHeld;

    /// <summary>Whether the hand shows fast, repeated taps.</summary>
    public bool isQuick;

    /// <summary>Whether the first touch already counts as play, so that no text asks for it.</summary>
    public bool isCalm;

    /// <summary>Distance in pixels from the top to the text that asks for the first tap; chosen so that it covers nothing.</summary>
    public float wordsAt = 370;
}
