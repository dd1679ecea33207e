namespace Simulator;

/// <summary>A game that doesn't exist, for the simulated ads to praise.</summary>
public sealed record InventedGame(string Picture, string Name, string Colour, string Ribbon)
{
    static readonly InventedGame[] all =
    [
        new("snail", "Snail Grand Prix", "#8FD8FF", "strawberry"),
        new("pickle", "Captain Pickle", "#FFD98A", "grape"),
        new("yeti", "Yeti Spa", "#C9B4FF", "sky"),
        new("sock", "Sock Safari", "#A8EBC9", "tangerine"),
    ];

    static int next;

    static InventedGame() => Statics.OnReset(() => next = 0);

    /// <summary>The keys of what it promises, and of what it admits to who taps it.</summary>
    public string Promise => "ad_" + Picture;
    public string Confession => Promise + "_over";

    public static InventedGame Next() => all[next++ % all.Length];
}
