using System.Globalization;

namespace Fazzle;

/// <summary>
/// A kind of puzzle. Its levels are the numbered files in assets/puzzles/NAME, its sprites are in assets/art/puzzles/NAME.
/// </summary>
sealed class PuzzleGame
{
    /// <summary>A level's ID is the game's number times this, plus the level's own number.</summary>
    const int IdsPerGame = 100;

    /// <summary>Background tints for a game's levels in turn, so that each looks different.</summary>
    static readonly Color[] tints = [Color.White, Color.Hex("#FFF6E4"), Color.Hex("#EAF6FF"), Color.Hex("#FFE4F0"), Color.Hex("#F4E4FF")];

    readonly int number;
    readonly Func<string, DataMiniGame> read;
    readonly Action<SceneObject, DataMiniGame> build;

    PuzzleGame(int number, string name, Func<string, DataMiniGame> read, Action<SceneObject, DataMiniGame> build)
    {
        this.number = number;
        Name = name;
        this.read = read;
        this.build = build;
    }

    public string Name { get; }

    public string Art => "art/puzzles/" + Name;

    /// <summary>
    /// Describes a kind of puzzle. Its number must never change, as best results and hints already seen are stored under it.
    /// </summary>
    public static PuzzleGame Of<TLevel>(int number, string name, Action<SceneObject, TLevel> build) where TLevel : DataMiniGame =>
        new(number, name, static path => DataAssets.Read<TLevel>(path)!, (root, level) => build(root, (TLevel)level));

    /// <summary>Reads the levels in order, skipping those whose file can't be read.</summary>
    public List<(LevelTemplate Template, DataMiniGame Settings)> ReadLevels()
    {
        var levels = new List<(LevelTemplate, DataMiniGame)>();
        foreach (var file in Assets.FilesIn("puzzles/" + Name))
        {
            var path = Path.ChangeExtension(file, null);
            try
            {
                var settings = read(path);
                settings.ID = number * IdsPerGame + int.Parse(Path.GetFileName(path), CultureInfo.InvariantCulture);
                levels.Add((new LevelTemplate($"Level_{settings.ID}", file, root => Build(root, settings)), settings));
            }
            catch (Exception e)
            {
                Log.Warn($"skipping level {file}: {e.Message}");
            }
        }
        return levels;
    }

    void Build(SceneObject root, DataMiniGame settings)
    {
        build(root, settings);
        root.Add<EventLose>();
        if (root.Find("Background")?.GetOrNull<SpriteRenderer>() is { } background)
            background.Tint = tints[(settings.ID % IdsPerGame - 1) % tints.Length];
        if (settings.hand is { } handPosition) HintLayout.Add(root, settings, handPosition, Name);
    }
}
