namespace Simulator;

/// <summary>An invented game for the simulated ads to advertise.</summary>
public sealed record InventedGame(string Picture, string Name, string BackdropColor, string Ribbon)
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

    /// <summary>Text key of the ad's slogan.</summary>
    public string Slogan => "ad_" + Picture;

    /// <summary>Text key of the confession that a tap on the ad reveals.</summary>
    public string Confession => Slogan + "_over";

    public static InventedGame Next()
    {
        var game = all[next];
        next = (next + 1) % all.Length;
        return game;
    }
}
