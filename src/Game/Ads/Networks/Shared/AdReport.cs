namespace duzero.sdk;

/// <summary>Data of an ad plug-in's callback. Strings that the callback doesn't contain are empty.</summary>
public readonly record struct AdReport(string Placement, string AdsId)
{
    /// <summary>The network that served the ad, as the plug-in names it.</summary>
    public string Network { get; init; } = "";
    public string Error { get; init; } = "";
    public string Currency { get; init; } = "";

    /// <summary>The plug-in's code for the precision of the value.</summary>
    public int Precision { get; init; }

    /// <summary>Revenue from the impression, in billionths of the currency unit.</summary>
    public long Value { get; init; }

    /// <summary>Creates a report from the arguments that follow the ad kind's code.</summary>
    public static AdReport From(string callback, object?[] arguments)
    {
        var report = new AdReport(Text(1), Text(2));
        return callback switch
        {
            "onDesTroyAd" => report,
            "onLoadFail" => report with { Error = Text(3) },
            "onShowFail" => report with { Network = Text(3), Error = Text(4) },
            "onPaidEvent" => report with
            {
                Network = Text(3),
                Precision = (int)arguments[4]!,
                Currency = Text(5),
                Value = (long)arguments[6]!,
            },
            _ => report with { Network = Text(3) },
        };

        string Text(int index) => (string?)arguments[index] ?? "";
    }
}
