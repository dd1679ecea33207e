namespace Fazzle;

/// <summary>Makes one level again and again. The number at the end of its name is the level's id; players' best results and the hints they know are kept by that name.</summary>
sealed record LevelTemplate(string Name, string File, Action<SceneObject> Build);
