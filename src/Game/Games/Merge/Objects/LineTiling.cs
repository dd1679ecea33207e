/// <summary>Scrolls the picture of a line along it.</summary>
public class LineTiling : Component
{
    public LineRenderer lineRenderer = null!;

    /// <summary>Units a second.</summary>
    public float speed = 0.35f;

    protected override void OnFrame() => lineRenderer.Offset = (lineRenderer.Offset + speed * Time.Delta) % (lineRenderer.Width * lineRenderer.Sprite!.Size.X / lineRenderer.Sprite.Size.Y);
}
