using PimbrelMain;

namespace Hub;

/// <summary>All games, from assets/hub/games.json, with lookups by the different numbers that they have in the hub.</summary>
public static class GameTable
{
    static GameRow[]? rows;

    static GameTable() => Statics.OnReset(static () => rows = null);

    /// <summary>The cake tower, then the games tab's entries in order.</summary>
    public static GameRow[] Rows => rows ??= DataAssets.Load<GameRow[]>("hub/games");

    public static GameRow Of(EGameGet game) => Array.Find(Rows, row => row.game == game)
        ?? throw MainLoop.Fail(new InvalidDataException($"assets/hub/games.json has no row for {game}."));

    /// <summary>Returns the game of an entry in the games tab.</summary>
    public static GameRow AtEntry(int entry) => Rows[entry + 1];

    public static GameRow? AtIndex(int index) => Array.Find(Rows, row => row.Index == index);

    public static int EntryOf(EGameGet game) => Array.FindIndex(Rows, row => row.game == game) - 1;

    /// <summary>Creates the list of the games tab.</summary>
    public static Pimbrel.DataListMinigame NewList() => new()
    {
        minigame = [.. Rows.Skip(1).Select(static (row, entry) => new Pimbrel.Minigame
        {
            minigameState = new Pimbrel.MinigameState { nameMinigame = row.name, icon = row.icon },
            starToUnlock = row.stars,
            gameID = entry + 1,
        })],
    };

    /// <summary>Creates the booster records of a new player.</summary>
    public static List<MiniGame> NewRecords() =>
        [.. Rows.Where(static row => row.boosters.Length > 0).OrderBy(static row => row.Index).Select(static row => row.NewRecord())];
}
