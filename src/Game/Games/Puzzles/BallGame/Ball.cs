/// <summary>A kind of ball: how to make one, where it comes from, and how many are left.</summary>
public sealed class Ball
{
    /// <summary>Name of the kind, and of its button.</summary>
    public required string name;

    /// <summary>Makes a ball as a child of the given object.</summary>
    public required Func<SceneObject, SceneObject> prefab;
    public required SceneObject spawnPosition, pipe;
    public required int count;
    public required Label text;
}
