/// <summary>Targets for a level.</summary>
/// <param name="HasScore">Whether points are its main goal.</param>
/// <param name="WinRate">The fraction of tries that an average player should win.</param>
/// <param name="Seconds">How long a try should take.</param>
/// <param name="Pattern">One of <see cref="Patterns.All"/>, for placing the elements.</param>
/// <param name="Random">Varies the layout.</param>
sealed record Plan(int Level, Element[] Elements, Limit Limit, bool HasScore, float WinRate, float Seconds, string[] Pattern,
    Random Random);
