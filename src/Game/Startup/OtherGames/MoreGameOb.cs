using System.Globalization;

/// <summary>One of the developer's other games, and its text in the preferences.</summary>
public sealed class MoreGameOb
{
    const int MinLength = 10, MinParts = 5;

    public string gameName = "";
    public string icon = "";
    public string gameId = "";

    /// <summary>1 if the ad is a web page.</summary>
    public int playOnClient;

    /// <summary>1 if the ad is an image.</summary>
    public int isStatic;
    public string playAbleAds = "";
    public string linkStore = "";

    public override string ToString()
    {
        var text = string.Create(CultureInfo.InvariantCulture,
            $"name:{Escaped(gameName)},icon:{Escaped(icon)},gid:{Escaped(gameId)}"
            + $",play:{playOnClient},stic:{isStatic},ads:{Escaped(playAbleAds)}");
        return linkStore.Length == 0 ? text : $"{text},link:{Escaped(linkStore)}";
    }

    /// <summary>Reads what <see cref="ToString"/> has written. Returns false if the text is invalid.</summary>
    public bool fromString(string? data)
    {
        if (data is not { Length: > MinLength }) return false;
        var parts = data.Split(',');
        if (parts.Length < MinParts) return false;
        foreach (var part in parts)
        {
            var colon = part.IndexOf(':');
            var value = Unescaped(part[(colon + 1)..]);
            switch (part[..Math.Max(colon, 0)])
            {
                case "name": gameName = value; break;
                case "icon": icon = value; break;
                case "gid": gameId = value; break;
                case "play":
                    if (!int.TryParse(value, CultureInfo.InvariantCulture, out playOnClient)) return false;
                    break;
                case "stic":
                    if (!int.TryParse(value, CultureInfo.InvariantCulture, out isStatic)) return false;
                    break;
                case "ads": playAbleAds = value; break;
                case "link": linkStore = value; break;
            }
        }
        return true;
    }

    // Escapes the separators between values and between games, which a name may contain.
    static string Escaped(string value) => value.Replace(@"\", @"\\").Replace(",", @"\c").Replace(";", @"\s");

    static string Unescaped(string value) =>
        string.Join('\\', value.Split(@"\\").Select(part => part.Replace(@"\c", ",").Replace(@"\s", ";")));
}
