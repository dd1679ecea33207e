/// <summary>A way to play the merge game; the template of a mode has it on its root.</summary>
public abstract class GameMode : Component
{
    public bool isActive;

    /// <summary>Width and height of the jar inside, and where its middle lies.</summary>
    public Vector2 mapSize, center;

    public abstract void Initialize();
    public abstract void LoadLevel();

    /// <summary>Undoes what outlives the mode's objects; may be called twice.</summary>
    public abstract void Clear();

    /// <summary>The player is back from a popup; nothing may end his game in the next second.</summary>
    public abstract void GoOn();

    public Box GetBoundsMap() => Box.Around(Owner.Position + center, mapSize);
}
