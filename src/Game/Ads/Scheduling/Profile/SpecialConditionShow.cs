using System.Globalization;
using System.Text;

/// <summary>A different gap and different network orders for a range of sessions or play time.</summary>
public sealed class SpecialConditionShow
{
    public int startCon;
    public int endCon;

    /// <summary>Milliseconds between two interstitials; replaces the usual gap if above 1.</summary>
    public int deltal4Show;
    public string stepFull = "";
    public string stepGift = "";

    public SpecialConditionShow(IDictionary<string, object?> data) => fromStringData(data);

    public void fromStringData(IDictionary<string, object?> data)
    {
        try
        {
            if (data.TryGetValue("start", out var start)) startCon = Convert.ToInt32(start, CultureInfo.InvariantCulture);
            if (data.TryGetValue("end", out var end)) endCon = Convert.ToInt32(end, CultureInfo.InvariantCulture);
            if (data.TryGetValue("delta", out var delta)) deltal4Show = Convert.ToInt32(delta, CultureInfo.InvariantCulture);
            if (data.TryGetValue("full", out var full)) stepFull = full as string ?? "";
            if (data.TryGetValue("gift", out var gift)) stepGift = gift as string ?? "";
        }
        catch (Exception e) when (e is FormatException or OverflowException or InvalidCastException)
        {
            Log.Error("mysdk: ads invalid special condition", e);
        }
    }

    public string toJsonOb()
    {
        var text = new StringBuilder();
        text.Append(CultureInfo.InvariantCulture, $"{{\"start\":{startCon},\"end\":{endCon},\"delta\":{deltal4Show}");
        if (stepFull.Length > 3) text.Append(",\"full\":").Append(Json.Write(stepFull));
        if (stepGift.Length > 3) text.Append(",\"gift\":").Append(Json.Write(stepGift));
        return text.Append('}').ToString();
    }
}
