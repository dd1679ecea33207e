using System.Globalization;
using PimbrelMain;

/// <summary>A game as the hub knows it.</summary>
public sealed class GameRow
{
    public EGameGet game;

    /// <summary>The number of its template.</summary>
    public int template;

    /// <summary>A text's key, and the stem of what is stored about the game.</summary>
    public string name = "";
    public Sprite? icon;

    /// <summary>Its sign on medals.</summary>
    public Sprite? emblem;

    /// <summary>Stars that open it.</summary>
    public int stars;

    /// <summary>It can be started from the home tab, too.</summary>
    public bool isAtHome;
    public string[] boosters = [];

    /// <summary>What the home tab, the chapter tasks and the booster file count from 0.</summary>
    public int Index => template - 1;

    public string Template => "MiniGame/MiniGame" + template.ToString(CultureInfo.InvariantCulture);

    /// <summary>The game exists; else it is only promised.</summary>
    public bool IsThere => Templates.Has(Template);

    public MiniGame NewRecord() => new()
    {
        id = Index, nameMinigame = "Minigame" + template.ToString(CultureInfo.InvariantCulture), price = 1,
        items = [.. boosters.Select(static booster => new Item(booster, 1))],
    };
}
