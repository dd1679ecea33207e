using System.Globalization;
using PimbrelMain;

namespace Hub;

/// <summary>A game in the hub's table.</summary>
public sealed class GameRow
{
    public EGameGet game;

    /// <summary>Number of the game's template.</summary>
    public int template;

    /// <summary>Text key of the name, and prefix of the game's save keys.</summary>
    public string name = "";
    public Sprite? icon;

    /// <summary>The game's emblem on medals.</summary>
    public Sprite? emblem;

    /// <summary>Stars needed to unlock the game.</summary>
    public int stars;

    /// <summary>Whether the game can also be started from the home tab.</summary>
    public bool isAtHome;
    public string[] boosters = [];

    /// <summary>0-based number of the game on the home tab, in chapter tasks and in the booster file.</summary>
    public int Index => template - 1;

    public string Template => "MiniGame/MiniGame" + template.ToString(CultureInfo.InvariantCulture);

    /// <summary>Whether the game exists; otherwise it is only announced.</summary>
    public bool IsReleased => Templates.Has(Template);

    public MiniGame NewRecord() => new()
    {
        id = Index,
        nameMinigame = "Minigame" + template.ToString(CultureInfo.InvariantCulture),
        price = 1,
        items = [.. boosters.Select(static booster => new Item(booster, 1))],
    };
}
