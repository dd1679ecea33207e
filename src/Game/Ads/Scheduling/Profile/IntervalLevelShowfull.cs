using System.Globalization;

/// <summary>Shows an ad only on every n-th call within a range of levels.</summary>
public sealed class IntervalLevelShowfull
{
    public int startlevel;
    public int endLevel;

    /// <summary>The n of "every n-th call"; -1 if the item is invalid.</summary>
    public int deltal4Show = -1;

    public IntervalLevelShowfull(string data) => fromStringData(data);

    /// <summary>Parses "first level,last level,n".</summary>
    public void fromStringData(string data)
    {
        var parts = data.Split(',');
        if (parts.Length != 3) return;
        startlevel = int.Parse(parts[0], CultureInfo.InvariantCulture);
        endLevel = int.Parse(parts[1], CultureInfo.InvariantCulture);
        var delta = int.Parse(parts[2], CultureInfo.InvariantCulture);
        deltal4Show = startlevel < endLevel ? delta : -1;
    }

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{startlevel},{endLevel},{deltal4Show}");
}
