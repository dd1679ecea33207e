/// <summary>A kind of ball: how to make one, where it comes from, and how many are left.</summary>
public sealed class Ball
{
    /// <summary>Name of the kind, and of its button.</summary>
    public string name = "";
    public Func<SceneObject, SceneObject> prefab = null!;
    public SceneObject spawnPosition = null!, pipe = null!;
    public int count;
    public Label text = null!;
}
