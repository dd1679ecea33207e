/// <summary>Scrolls an image endlessly within its frame, such as the stripes of a loading bar.</summary>
public sealed class TextureTiling : Component
{
    /// <summary>Image widths per second; negative values move it to the right.</summary>
    public float speed = -0.3f;

    /// <summary>Defaults to the component's own image.</summary>
    public Image? rendererTarget;

    float x;

    protected override void OnStart() => rendererTarget ??= GetOrNull<Image>();

    protected override void OnFrame()
    {
        x = (x + speed * Time.Delta) % 1;
        rendererTarget?.Shift = -x;
    }
}
