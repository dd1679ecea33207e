namespace GamePlugins;

/// <summary>A short named animation, which poses an object at a given fraction (0 to 1) of its length.</summary>
public sealed record AnimationClip(string Name, float Length, Action<SceneObject, float> Pose);
