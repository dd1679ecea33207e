namespace duzero.sdk;

/// <summary>What a board shows while no service has an ad: pictures, and the page behind them.</summary>
public sealed class TTAdCanvas
{
    public List<string> urlImgs = [];
    public string urlStore = "";
    public List<Sprite> textures = [];

    /// <summary>Picture addresses joined by ',' and, after a ';', the page.</summary>
    public static TTAdCanvas Parse(string text)
    {
        var parts = text.Split(';');
        return new TTAdCanvas
        {
            urlImgs = [.. parts[0].Split(',', StringSplitOptions.RemoveEmptyEntries)],
            urlStore = parts.Length == 2 ? parts[1] : "",
        };
    }
}
