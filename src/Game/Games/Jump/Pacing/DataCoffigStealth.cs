namespace PimbrelJump;

/// <summary>The pacing of the stealth challenge by level.</summary>
public sealed class DataCoffigStealth
{
    const string LevelKey = "mapMagicChallenge";

    public List<LevelMapMagic> Easy = [], medium = [], difficult = [], easyRevive = [];

    /// <summary>Index of the next stealth challenge.</summary>
    public int currentLevel
    {
        get => Prefs.GetInt(LevelKey);
        set => Prefs.SetInt(LevelKey, value);
    }
}
