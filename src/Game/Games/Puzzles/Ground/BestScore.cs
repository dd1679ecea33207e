using System.Globalization;

namespace Fazzle;

/// <summary>The best result of a level, stored as text: a number of points, or "12 s". Text without a number counts as no result.</summary>
static class BestScore
{
    const string Prefix = "highest_score_";

    public static void SubmitPoints(string key, int points)
    {
        if (points > (Read(key) ?? 0)) Prefs.SetString(Prefix + key, points.ToString(CultureInfo.InvariantCulture));
    }

    public static void SubmitTime(string key, int seconds)
    {
        if (seconds < (Read(key) ?? int.MaxValue))
            Prefs.SetString(Prefix + key, string.Create(CultureInfo.InvariantCulture, $"{seconds} s"));
    }

    static int? Read(string key)
    {
        foreach (var word in Prefs.GetString(Prefix + key, "").Split(' '))
        {
            if (int.TryParse(word, NumberStyles.None, CultureInfo.InvariantCulture, out var number))
                return number;
        }
        return null;
    }
}
