/// <summary>A game, or part of one, that scripted players can try.</summary>
interface IGame
{
    string Name { get; }

    /// <summary>What can be selected to play, such as levels; the first one is the default.</summary>
    IReadOnlyList<string> Cases { get; }

    /// <summary>Opens the game with <see cref="Trial.Open"/>, plays one try and reports its results.</summary>
    void Play(Trial trial);
}
