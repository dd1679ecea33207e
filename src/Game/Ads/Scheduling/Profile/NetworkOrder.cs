using System.Globalization;

namespace Ads;

/// <summary>Parses network orders: "cir:3,6#re:0" contains the rotating list and the fallback list.</summary>
public static class NetworkOrder
{
    /// <summary>Replaces the lists that the text names; a list that it doesn't name keeps its content.</summary>
    public static void Parse(string? order, List<int> circle, List<int> fallback)
    {
        foreach (var part in (order ?? "").Split('#', StringSplitOptions.RemoveEmptyEntries))
        {
            if (part.StartsWith("cir:", StringComparison.Ordinal)) ParseCodes(part[4..], circle);
            else if (part.StartsWith("re:", StringComparison.Ordinal)) ParseCodes(part[3..], fallback);
        }
    }

    /// <summary>Replaces a list's content with the integers of a ','-separated string. Other items are skipped.</summary>
    public static void ParseCodes(string codes, List<int> list)
    {
        list.Clear();
        foreach (var item in codes.Split(','))
        {
            if (int.TryParse(item, NumberStyles.Integer, CultureInfo.InvariantCulture, out var code))
                list.Add(code);
        }
    }

    /// <summary>
    /// Replaces a list's content with the available codes of a ','-separated string. An empty string adds every available code once.
    /// </summary>
    public static void ParseRotation(string codes, List<int> list, IEnumerable<int> available)
    {
        ParseCodes(codes, list);
        list.RemoveAll(code => !available.Contains(code));
        if (codes.Trim(',') == "") list.AddRange(available);
    }
}
