namespace duzero.sdk;

/// <summary>The second attribution service. It has no account in this build, so nothing is sent.</summary>
public static class AdjustHelper
{
    public static void LogEvent(AdjustEventName nameEvent, Dictionary<string, string>? dicparam = null) { }
}
