namespace Fazzle;

/// <summary>
/// Builds a level any number of times. The name ends in the level's ID, and is the key for best results and hints already seen.
/// </summary>
public sealed record LevelTemplate(string Name, string File, Action<SceneObject> Build);
