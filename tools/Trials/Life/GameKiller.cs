/// <summary>Sometimes kills the game during an action whose result must not be lost, such as a purchase.</summary>
sealed class GameKiller(Random random)
{
    float secondsLeft;

    /// <param name="probability">Probability that the game is killed.</param>
    /// <param name="seconds">Time within which that happens.</param>
    public void MaybeKill(float probability, float seconds)
    {
        if (secondsLeft <= 0 && random.NextSingle() < probability) secondsLeft = seconds * random.NextSingle();
    }

    /// <summary>Called after every frame.</summary>
    public void Step()
    {
        if (secondsLeft <= 0) return;
        secondsLeft -= Trial.FrameSeconds;
        if (secondsLeft <= 0) throw new Killed();
    }

    /// <summary>Thrown to stop the scripted player immediately; no code of the game may run after that.</summary>
    public sealed class Killed : Exception;
}
