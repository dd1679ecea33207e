namespace Pomzig;

/// <summary>One cell of the level editor's grid.</summary>
public class Tile : Component
{
    public SpriteRenderer spriteRenderer = null!;

    /// <summary>As it lies there, and under the pointer.</summary>
    public Color[] colors = [Color.White.WithAlpha(0.35f), Color.White];

    SceneObject? obj;

    public int index { get; private set; }

    public void Initialize(int index)
    {
        this.index = index;
        SetHighLight(false);
    }

    public void SetHighLight(bool isHighlighted) => spriteRenderer.Tint = colors[isHighlighted ? 1 : 0];

    /// <summary>Takes something in; what lay there before gives way.</summary>
    public void SetObject(SceneObject next)
    {
        if (obj.Exists() && obj != next && obj.Position == Owner.Position) obj.Destroy();
        obj = next;
        next.Position = Owner.Position;
    }
}
