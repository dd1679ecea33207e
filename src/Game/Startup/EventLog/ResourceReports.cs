using System.Globalization;
using duzero.sdk;

namespace Myapi;

/// <summary>Reports every logged change of a balance.</summary>
public sealed class ResourceReports : Component
{
    protected override void OnCreate() => GameRes.Changed += Report;
    protected override void OnDestroy() => GameRes.Changed -= Report;

    static void Report(ResourceChange change)
    {
        var isGain = change.Amount >= 1;
        AdjustHelper.LogEvent(isGain ? AdjustEventName.ResGet : AdjustEventName.ResSpend,
            new() { [change.Name] = change.Amount.ToString(CultureInfo.InvariantCulture), ["des"] = change.Reason });
        LogEventApi.Instance().logResource(GameRes.LevelCommon(), isGain ? "source" : "sink", change.Name, 1, change.Name,
            change.Amount, change.Before, change.After, change.Reason);
    }
}
