namespace duzero.sdk;

/// <summary>The pictures for boards of one format; they take turns, also from one run to the next.</summary>
public sealed class TTWithTypeAdcanvas
{
    /// <summary>The next one.</summary>
    public int idx;
    public List<TTAdCanvas> list = [];
}
