namespace Engine;

public sealed partial class Label
{
    public override Box LocalBounds => Owner.Rect?.Local ?? default;

    /// <summary>Size that the text takes with its style, without wrapping.</summary>
    public Vector2 PreferredSize => default;

    public override void Draw(Painter painter) { }
}
