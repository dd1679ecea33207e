using System.Globalization;
using Ads;

/// <summary>A range of levels with its own network order for interstitials.</summary>
public sealed class StepLevelShowfull
{
    public int startlevel;
    public int endLevel;
    public List<int> fullStepShowCircle = [];
    public List<int> fullStepShowRe = [];

    public StepLevelShowfull(string data) => fromStringData(data);

    /// <summary>Parses "first level;last level;network order". Any other number of parts leaves the record empty.</summary>
    public void fromStringData(string data)
    {
        var parts = data.Split(';');
        if (parts.Length != 3) return;
        startlevel = int.Parse(parts[0], CultureInfo.InvariantCulture);
        endLevel = int.Parse(parts[1], CultureInfo.InvariantCulture);
        parSerStepFull(parts[2]);
    }

    public void parSerStepFull(string step) => NetworkOrder.Parse(step, fullStepShowCircle, fullStepShowRe);
}
