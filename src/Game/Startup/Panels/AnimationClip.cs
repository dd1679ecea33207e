namespace GamePlugins;

/// <summary>A short movement by name: what an object looks like at a share (0 to 1) of its length.</summary>
public sealed record AnimationClip(string Name, float Length, Action<SceneObject, float> Pose);
