/// <summary>Lets a picture run through its frame without an end, such as the stripes of a loading bar.</summary>
public class TextureTiling : Component
{
    /// <summary>Widths a second; negative runs to the right.</summary>
    public float speed = -0.3f;

    /// <summary>The own picture unless set.</summary>
    public Image? rendererTarget;

    float x;

    protected override void OnStart() => rendererTarget ??= Get<Image>();

    protected override void OnFrame()
    {
        x = (x + speed * Time.Delta) % 1;
        if (rendererTarget != null) rendererTarget.Shift = -x;
    }
}
