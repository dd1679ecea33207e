namespace duzero.sdk;

/// <summary>The default pictures for boards of one format. They take turns, continuing from one run to the next.</summary>
public sealed class TTWithTypeAdcanvas
{
    /// <summary>Index of the next picture.</summary>
    public int idx;
    public List<TTAdCanvas> list = [];
}
