/// <summary>Kills the program now and then, some frames after something began that should not be lost.</summary>
sealed class Mishap(Random chance)
{
    const int FramesInSecond = 60;

    int framesLeft;

    /// <param name="share">How often it ends badly.</param>
    /// <param name="seconds">Within which time it then does.</param>
    public void Threaten(float share, float seconds)
    {
        if (framesLeft == 0 && chance.NextSingle() < share) framesLeft = chance.Next(1, (int)(seconds * FramesInSecond));
    }

    /// <summary>To be called after every frame.</summary>
    public void Step()
    {
        if (framesLeft > 0 && --framesLeft == 0) throw new Killed();
    }

    /// <summary>Ends the player's doings wherever he is; nothing of the game may run after it.</summary>
    public sealed class Killed : Exception;
}
