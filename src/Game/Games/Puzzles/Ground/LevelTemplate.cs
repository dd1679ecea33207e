namespace Fazzle;

/// <summary>Makes one level again and again; the number at the end of its name is the level's id.</summary>
sealed record LevelTemplate(string Name, Action<SceneObject> Build);
