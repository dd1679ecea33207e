/// <summary>Scrolls a line's texture along the line.</summary>
public sealed class LineTiling : Component
{
    public required LineRenderer lineRenderer;

    /// <summary>Units per second.</summary>
    public float speed = 0.35f;

    protected override void OnFrame()
    {
        var spriteSize = lineRenderer.Sprite!.Size;
        var tileLength = lineRenderer.Width * spriteSize.X / spriteSize.Y;
        lineRenderer.Offset = (lineRenderer.Offset + speed * Time.Delta) % tileLength;
    }
}
