namespace Engine;

public sealed partial class Image
{
    public override Box LocalBounds => Owner.Rect?.Local ?? default;

    public override void Draw(Painter painter) { }
}
