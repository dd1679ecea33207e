using System.Globalization;

/// <summary>One of the publisher's own full-screen promotions.</summary>
public sealed class MyOpenAdsOb
{
    public int idOb;
    public string linkAds = "";
    public string gameId = "";
    public Sprite? texture;

    /// <summary>Parses fields separated by ','. Returns false if there are fewer than six.</summary>
    public bool fromString(string? data)
    {
        if (data is not { Length: > 10 }) return false;
        var fields = data.Split(',');
        if (fields.Length < 6) return false;
        foreach (var field in fields)
        {
            if (field.StartsWith("id:", StringComparison.Ordinal)) idOb = int.Parse(field[3..], CultureInfo.InvariantCulture);
            else if (field.StartsWith("link:", StringComparison.Ordinal)) linkAds = field[5..];
            else if (field.StartsWith("gid:", StringComparison.Ordinal)) gameId = field[4..];
        }
        return true;
    }

    public override string ToString() => $"id:{idOb},link:{linkAds}" + (gameId == "" ? "" : ",gid:" + gameId);
}
