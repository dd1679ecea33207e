namespace Fazzle;

/// <summary>Settings of a level with a nail.</summary>
sealed class NailGameLevel : DataMiniGame
{
    /// <summary>Number of blows that drive the nail to the mark.</summary>
    public int blows;
}
