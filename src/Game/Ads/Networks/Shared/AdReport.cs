namespace duzero.sdk;

/// <summary>What an ad plug-in tells with a callback; texts that the callback lacks are empty.</summary>
public readonly record struct AdReport(string Placement, string AdsId)
{
    /// <summary>The network that served the ad, as the plug-in names it.</summary>
    public string Network { get; init; } = "";
    public string Error { get; init; } = "";
    public string Currency { get; init; } = "";

    /// <summary>The plug-in's code for how exact the value is.</summary>
    public int Precision { get; init; }

    /// <summary>What the impression paid, in billionths of the currency unit.</summary>
    public long Value { get; init; }

    /// <summary>Reads the arguments behind the ad kind's code.</summary>
    public static AdReport From(string callback, object?[] arguments)
    {
        var report = new AdReport(Text(1), Text(2));
        return callback switch
        {
            "onDesTroyAd" => report,
            "onLoadFail" => report with { Error = Text(3) },
            "onShowFail" => report with { Network = Text(3), Error = Text(4) },
            "onPaidEvent" => report with { Network = Text(3), Precision = (int)arguments[4]!, Currency = Text(5), Value = (long)arguments[6]! },
            _ => report with { Network = Text(3) },
        };

        string Text(int index) => (string?)arguments[index] ?? "";
    }
}
