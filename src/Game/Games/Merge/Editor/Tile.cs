namespace Pomzig;

/// <summary>One cell of the level editor's grid.</summary>
public sealed class Tile : Component
{
    public required SpriteRenderer spriteRenderer;

    /// <summary>Colours of a normal cell and of the one under the pointer.</summary>
    public Color[] colors = [Color.White.WithAlpha(0.35f), Color.White];

    SceneObject? obj;

    public int index { get; private set; }

    public void Initialize(int index)
    {
        this.index = index;
        SetHighLight(false);
    }

    public void SetHighLight(bool isHighlighted) => spriteRenderer.Tint = colors[isHighlighted ? 1 : 0];

    /// <summary>Places an object in this cell and destroys the one that was there.</summary>
    public void SetObject(SceneObject newObject)
    {
        // Ice that was put around the object goes with it. An object that has left the cell is kept.
        var previous = obj?.FindAbove<Ice>()?.Owner ?? obj;
        if (previous.Exists() && previous != newObject && IsInCell(previous)) previous.Destroy();
        obj = newObject;
        newObject.Position = Owner.Position;
    }

    bool IsInCell(SceneObject other) => spriteRenderer.LocalBounds.Contains(Owner.FromWorld(other.Position));
}
