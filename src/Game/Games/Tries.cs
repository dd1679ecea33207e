using duzero.sdk;
using Myapi;

namespace Games;

/// <summary>
/// Reports each try at a game to the service layer, under the game's name. Games also call <see cref="End"/> when the player leaves;
/// if the try has already ended, that has no effect.
/// </summary>
public sealed class Tries(string game)
{
    bool isRunning;

    public void Begin(int level, string? mode = null, string from = "home")
    {
        isRunning = true;
        SDKManager.Instance?.onPlayGame(level, LevelPassStatus.Play, from, mode ?? game, TypeDif.Normal);
    }

    /// <summary>Does nothing if no try is running.</summary>
    public void End(LevelPassStatus status)
    {
        if (isRunning) SDKManager.Instance?.onEndGame(status, game);
        isRunning = false;
    }
}
