/// <summary>The settings that every puzzle level has; a game's own stand in a class that extends it. Read from the level's file.</summary>
public class DataMiniGame
{
    /// <summary>For authors only.</summary>
    public string name = "";
    public int ID;

    /// <summary>Seconds; 0 is a level without a timer.</summary>
    public int timePlay;

    /// <summary>Hearts of a timed level, each good for another try.</summary>
    public int countPlayAgain;

    /// <summary>The level has no background of its own.</summary>
    public bool isShowBackground;

    /// <summary>Where a hand shows what to do, in pixels of the picture; such a level waits for a first touch.</summary>
    public Vector2? hand;

    /// <summary>Where that hand drags something.</summary>
    public Vector2? handTo;

    /// <summary>That hand presses and holds, and words say so.</summary>
    public bool isHeld;

    /// <summary>That hand taps as fast as it can.</summary>
    public bool isQuick;

    /// <summary>Nothing happens before the player's first touch, which already plays.</summary>
    public bool isCalm;

    /// <summary>How far from above stand the words that ask for the first tap, in pixels: where they cover nothing.</summary>
    public float wordsAt = 370;
}
