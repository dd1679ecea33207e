/// <summary>
/// Targets for a level: its elements, what limits it, whether points are its main goal,
/// the fraction of tries that an average player should win, and how many seconds a try should take.
/// </summary>
sealed record Plan(int Level, Element[] Elements, Limit Limit, bool HasScore, float WinRate, float Seconds, string[] Pattern,
    Random Random);
