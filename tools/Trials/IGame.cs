/// <summary>How a scripted player plays one game.</summary>
interface IGame
{
    string Name { get; }

    /// <summary>What can be played apart, such as levels; the first is played unless others are asked for.</summary>
    IReadOnlyList<string> Cases { get; }

    /// <summary>Opens the game with <see cref="Trial.Open"/>, plays one try and reports what came of it.</summary>
    void Play(Trial trial);
}
