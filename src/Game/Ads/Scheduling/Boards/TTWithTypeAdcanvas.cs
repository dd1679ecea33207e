namespace duzero.sdk;

/// <summary>The default images for boards of one format. They take turns, continuing from one run to the next.</summary>
public sealed class TTWithTypeAdcanvas
{
    /// <summary>Index of the next image.</summary>
    public int idx;
    public List<TTAdCanvas> list = [];
}
