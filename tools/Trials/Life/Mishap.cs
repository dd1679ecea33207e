/// <summary>Kills the program now and then, some moments after something began that should not be lost.</summary>
sealed class Mishap(Random chance)
{
    float secondsLeft;

    /// <param name="share">How often it ends badly.</param>
    /// <param name="seconds">Within which time it then does.</param>
    public void Threaten(float share, float seconds)
    {
        if (secondsLeft <= 0 && chance.NextSingle() < share) secondsLeft = seconds * chance.NextSingle();
    }

    /// <summary>To be called after every frame.</summary>
    public void Step()
    {
        if (secondsLeft > 0 && (secondsLeft -= Trial.Frame) <= 0) throw new Killed();
    }

    /// <summary>Ends the player's doings wherever he is; nothing of the game may run after it.</summary>
    public sealed class Killed : Exception;
}
