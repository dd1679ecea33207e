using System.Globalization;

/// <summary>A rule for interstitials that applies while the number of days on which the game was played is in a range.</summary>
public sealed class DayActiveCondition
{
    public int dayStart;
    public int dayEnd;

    /// <summary>Number of calls per interstitial.</summary>
    public int deltaCall;

    /// <summary>Minimum milliseconds between two interstitials.</summary>
    public int deltaTime { get; set; }

    public void setDeltaTime(int dt) => deltaTime = ObjectAdsCf.Milliseconds(dt);

    /// <summary>Parses "first day,last day,seconds,calls".</summary>
    public void fromStringData(string data)
    {
        var parts = data.Split(',', StringSplitOptions.RemoveEmptyEntries);
        if (parts.Length != 4) return;
        dayStart = Number(parts[0]);
        dayEnd = Number(parts[1]);
        setDeltaTime(Number(parts[2]));
        deltaCall = Number(parts[3]);
    }

    public void fromOther(DayActiveCondition? other)
    {
        if (other == null) return;
        dayStart = other.dayStart;
        dayEnd = other.dayEnd;
        deltaTime = other.deltaTime;
        deltaCall = other.deltaCall;
    }

    public bool AppliesTo(int day) => dayStart <= day && day <= dayEnd;

    public override string ToString()
    {
        if (dayEnd < 1) return "";
        if (deltaTime < 1000) deltaTime = 0;
        return string.Create(CultureInfo.InvariantCulture, $"{dayStart},{dayEnd},{deltaTime / 1000},{deltaCall}");
    }

    static int Number(string text) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
