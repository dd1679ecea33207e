using System.Globalization;

// Rules that depend on the level, and the limits of rewarded interstitials.
public sealed partial class ObjectAdsCf
{
    /// <summary>Parses items "first level,last level,n" separated by ';'. Invalid items are dropped.</summary>
    public void parserIntervalnumoverShow(string? data, bool isFull)
    {
        var list = isFull ? fullListIntervalShow : clListIntervalShow;
        list.Clear();
        if (string.IsNullOrEmpty(data)) return;
        foreach (var text in data.Split(';'))
        {
            ParseOrLog("interval", () =>
            {
                var item = new IntervalLevelShowfull(text);
                if (item.deltal4Show >= 0) list.Add(item);
            });
        }
    }

    public string listIntervaltoString(List<IntervalLevelShowfull> list) => string.Join(';', list);

    /// <summary>Parses items "first level;last level;network order" separated by '&amp;'.</summary>
    public void parserFullStepLevelShow(string? data)
    {
        fullListStepLevelShow.Clear();
        foreach (var text in (data ?? "").Split('&'))
        {
            var item = new StepLevelShowfull("");
            ParseOrLog("level order", () => item.fromStringData(text));
            fullListStepLevelShow.Add(item);
        }
    }

    public StepLevelShowfull? GetStepLevelShowfull(int lv) =>
        fullListStepLevelShow.Find(item => item.startlevel <= lv && lv <= item.endLevel);

    /// <summary>Parses the kind, the number per run, the total number, and the play time, session time and gap in seconds.</summary>
    public void parserFullRw(string? cfdata)
    {
        var numbers = (cfdata ?? "").Split(',');
        if (numbers.Length < 6) return;
        ParseOrLog("rewarded interstitial", () =>
        {
            fullRwType = Number(0);
            fullRwNumSession = Number(1);
            fullRwNumTotal = Number(2);
            fullRwTimeStart = Number(3);
            fullRwTimeSession = Number(4);
            fullRwDeltatime = Number(5);
        });

        int Number(int index) => int.Parse(numbers[index], CultureInfo.InvariantCulture);
    }

    static void ParseOrLog(string name, Action parse)
    {
        try
        {
            parse();
        }
        catch (Exception e) when (e is FormatException or OverflowException or InvalidCastException)
        {
            Log.Error($"mysdk: ads invalid {name}", e);
        }
    }
}
