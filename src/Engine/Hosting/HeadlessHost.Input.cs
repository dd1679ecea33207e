namespace Engine;

public sealed partial class HeadlessHost
{
    /// <summary>Taps the middle of an active object by name or path; throws when it isn't there or can't be reached.</summary>
    public void Tap(string objectName) => throw new NotImplementedException();

    /// <summary>Taps a place of the picture in reference pixels, (0, 0) being its middle.</summary>
    public void Tap(Vector2 place) => throw new NotImplementedException();

    public void Drag(Vector2 from, Vector2 to, float seconds = 0.2f) => throw new NotImplementedException();

    /// <summary>The present picture as PNG.</summary>
    public byte[] Picture(int width = 540, int height = 960) => throw new NotImplementedException();
}
