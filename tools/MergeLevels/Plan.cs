/// <summary>
/// What a level is to be: the things in it, what limits it, whether points are its main goal,
/// how many of an average player's tries should win, and how many seconds a try should take.
/// </summary>
sealed record Plan(int Level, Thing[] Things, Limit Limit, bool HasScore, float Share, float Seconds, string[] Pattern, Random Chance);
