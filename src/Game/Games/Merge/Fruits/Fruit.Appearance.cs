public partial class Fruit
{
    public Color Tint
    {
        get => spriteRenderer.Tint;
        set => spriteRenderer.Tint = face.spriteRenderer.Tint = value;
    }

    /// <summary>Sets the fruit's sorting layer, and its order within that layer.</summary>
    public void SetDepth(int depth, int order = 0)
    {
        spriteRenderer.SortingLayer = face.spriteRenderer.SortingLayer = depth;
        spriteRenderer.SortingOrder = face.spriteRenderer.SortingOrder = order;
    }
}
