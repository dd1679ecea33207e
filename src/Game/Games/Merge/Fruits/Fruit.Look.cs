public partial class Fruit
{
    public Color Tint
    {
        get => spriteRenderer.Tint;
        set => spriteRenderer.Tint = face.drawing.Tint = value;
    }

    /// <summary>What it is drawn over.</summary>
    public void SetDepth(int depth, int order = 0)
    {
        spriteRenderer.SortingLayer = face.drawing.SortingLayer = depth;
        spriteRenderer.SortingOrder = face.drawing.SortingOrder = order;
    }
}
