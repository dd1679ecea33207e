using PimbrelMain;

namespace Fazzle;

/// <summary>Several kinds of puzzles played as one game, taking turns level by level.</summary>
/// <param name="LevelID">Key under which the player's current level is stored.</param>
/// <param name="Mission">The mission that counts wins in a row, if any.</param>
sealed record PuzzleCollection(string LevelID, EMission? Mission, params PuzzleGame[] Games)
{
    /// <summary>Half the height of the view, in units of 192 pixels.</summary>
    const float ViewHalfHeight = 5;

    public void Register(string template)
    {
        if (Games.Length > 0) Templates.Register(template, Build, ArtPaths);
    }

    /// <summary>Registers the collection as a separate scene, for developers.</summary>
    public void RegisterScene(string name) => Scenes.Register(name, () => Build(new SceneObject(name)));

    public void Build(SceneObject root)
    {
        if (!SoundManager.Instance.Exists()) SoundObjects.Build();
        PuzzleFrameLayout.EnsureBuilt();
        new SceneObject("Camera", root).Add(new Camera { HalfHeight = ViewHalfHeight });
        var levels = InterleaveLevels();
        root.Add(new LevelManagerMiniGame
        {
            miniGames = levels.ConvertAll(static level => level.Template),
            dataMiniGame = new MiniGameSO { listData = [.. levels.Select(static level => level.Settings)] },
            LevelID = LevelID,
            haveArchievement = Mission != null,
            typeMission = Mission ?? default,
        });
    }

    /// <summary>Returns the first level of each game, then the second of each, and so on.</summary>
    List<(LevelTemplate Template, DataMiniGame Settings)> InterleaveLevels()
    {
        var games = Array.ConvertAll(Games, static game => game.ReadLevels());
        var rounds = games.Max(static levels => levels.Count);
        var interleaved = new List<(LevelTemplate, DataMiniGame)>();
        for (var round = 0; round < rounds; round++)
            interleaved.AddRange(games.Where(levels => round < levels.Count).Select(levels => levels[round]));
        return interleaved;
    }

    IEnumerable<string> ArtPaths() =>
        Games.SelectMany(static game => Assets.FilesIn(game.Art))
            .Where(static file => file.EndsWith(".svg", StringComparison.Ordinal))
            .Select(static file => Path.ChangeExtension(file, null));
}
