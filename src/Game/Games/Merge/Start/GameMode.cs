using duzero.sdk;
using Myapi;

/// <summary>A way to play the merge game; the template of a mode has it on its root.</summary>
public abstract class GameMode : Component
{
    public bool isActive;

    /// <summary>Width and height of the jar inside, and where its middle lies.</summary>
    public Vector2 mapSize, center;

    /// <summary>The name under which a try has begun for the service layer, until it ends.</summary>
    string? reported;

    public abstract void Initialize();
    public abstract void LoadLevel();

    /// <summary>Undoes what outlives the mode's objects; may be called twice.</summary>
    public abstract void Clear();

    /// <summary>The player is back from a popup; nothing may end his game in the next second.</summary>
    public abstract void GoOn();

    protected void ReportBegin(string name, int level) =>
        SDKManager.Instance.OrNull()?.onPlayGame(level, LevelPassStatus.Play, "home", reported = name, TypeDif.Normal);

    /// <summary>Each try that began ends once, also when the player leaves.</summary>
    protected void ReportEnd(LevelPassStatus status)
    {
        if (reported != null) SDKManager.Instance.OrNull()?.onEndGame(status, reported);
        reported = null;
    }

    public Box GetBoundsMap() => Box.Around(Owner.Position + center, mapSize);
}
