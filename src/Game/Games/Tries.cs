using duzero.sdk;
using Myapi;

/// <summary>Tells the service layer of a game's tries, under the game's name. Each that began ends once, also when the player leaves.</summary>
public sealed class Tries(string game)
{
    bool isRunning;

    public void Begin(int level, string? mode = null, string from = "home")
    {
        isRunning = true;
        SDKManager.Instance.OrNull()?.onPlayGame(level, LevelPassStatus.Play, from, mode ?? game, TypeDif.Normal);
    }

    /// <summary>Does nothing when none runs.</summary>
    public void End(LevelPassStatus status)
    {
        if (isRunning) SDKManager.Instance.OrNull()?.onEndGame(status, game);
        isRunning = false;
    }
}
