using System.Globalization;
using duzero.sdk;

// Rules that depend on the number of days on which the game was played.
public sealed partial class ObjectAdsCf
{
    /// <summary>Parses the stored form: conditions separated by ';'.</summary>
    public void parserDayActive(string? data)
    {
        if (data == null) return;
        fullDayActiveCon.Clear();
        foreach (var text in data.Split(';'))
        {
            if (text.Length <= 3) continue;
            var condition = new DayActiveCondition();
            condition.fromStringData(text);
            Add(condition);
        }
    }

    /// <summary>
    /// Parses the remote form: keys are day ranges "first,last" separated by ';', values contain "dtShow" (seconds) and "dCall".
    /// </summary>
    public void parserDayActive(IDictionary<string, object?>? dicdayac)
    {
        if (dicdayac is not { Count: > 0 }) return;
        fullDayActiveCon.Clear();
        foreach (var (ranges, value) in dicdayac)
        {
            foreach (var range in ranges.Split(';'))
                ParseOrLog("day rule", () => AddRange(range, value as IDictionary<string, object?>));
        }
    }

    /// <summary>Picks the rule for today.</summary>
    public void checkDayActive()
    {
        if (SDKManager.Instance is not { } manager) return;
        var index = fullDayActiveCon.FindIndex(condition => condition.AppliesTo(manager.activeDay));
        if (index >= 0) fullDayActiveIdx = index;
    }

    public DayActiveCondition? getDayImpact() => fullDayActiveCon.ElementAtOrDefault(fullDayActiveIdx);

    public string dayActiveToString() => string.Join(';', fullDayActiveCon);

    void AddRange(string range, IDictionary<string, object?>? values)
    {
        var days = range.Split(',');
        if (days.Length != 2
            || !int.TryParse(days[0], CultureInfo.InvariantCulture, out var start)
            || !int.TryParse(days[1], CultureInfo.InvariantCulture, out var end)
            || end < start || end <= 0)
        {
            return;
        }
        var condition = new DayActiveCondition { dayStart = start, dayEnd = end };
        Add(condition);
        if (values == null) return;
        if (values.TryGetValue("dtShow", out var seconds)) condition.setDeltaTime(Convert.ToInt32(seconds, CultureInfo.InvariantCulture));
        if (values.TryGetValue("dCall", out var calls)) condition.deltaCall = Convert.ToInt32(calls, CultureInfo.InvariantCulture);
    }

    void Add(DayActiveCondition condition)
    {
        fullDayActiveCon.Add(condition);
        var manager = SDKManager.Instance;
        if (manager != null && condition.AppliesTo(manager.activeDay)) fullDayActiveIdx = fullDayActiveCon.Count - 1;
    }
}
