namespace duzero.sdk;

/// <summary>Default content of a board without an ad: images, and the page that they link to.</summary>
public sealed class TTAdCanvas
{
    public List<string> urlImgs = [];
    public string urlStore = "";
    public List<Sprite> textures = [];

    /// <summary>Parses image URLs separated by ',' and, after a ';', the URL of the page.</summary>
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
