namespace Simulator;

/// <summary>A game that doesn't exist, for the simulated ads to praise.</summary>
public sealed record InventedGame(string Picture, string Name, string Line, string Confession, string Colour, string Ribbon)
{
    static readonly InventedGame[] all =
    [
        new("snail", "Snail Grand Prix", "Zero to two in nine minutes!", "Still at the start. This game is made up!", "#8FD8FF", "strawberry"),
        new("pickle", "Captain Pickle", "Sail the seven soups!", "Sunk at lunch. This game is made up!", "#FFD98A", "grape"),
        new("yeti", "Yeti Spa", "He only wants to be warm.", "Closed for bathing. This game is made up!", "#C9B4FF", "sky"),
        new("sock", "Sock Safari", "We found the left ones.", "Lost again. This game is made up!", "#A8EBC9", "tangerine"),
    ];

    static int next;

    static InventedGame() => Statics.OnReset(() => next = 0);

    public static InventedGame Next() => all[next++ % all.Length];
}
