/// <summary>Base class of the merge game's modes. Each mode is a component of its template's root.</summary>
public abstract class GameMode : Component
{
    public bool isActive;

    /// <summary>Inner size of the jar.</summary>
    public Vector2 mapSize;

    /// <summary>Position of the jar's centre, relative to the mode's object.</summary>
    public Vector2 center;

    public abstract void Initialize();
    public abstract void LoadLevel();

    /// <summary>Cleans up whatever outlives the mode's objects. May be called twice.</summary>
    public abstract void Clear();

    /// <summary>Called when a pause ends or the player leaves the window. Nothing may end the game in the following second.</summary>
    public abstract void StartGracePeriod();

    public Box GetBoundsMap() => Box.Around(Owner.Position + center, mapSize);
}
