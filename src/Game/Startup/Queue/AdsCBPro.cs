namespace duzero.sdk;

/// <summary>A callback in the main-thread queue.</summary>
public sealed class AdsCBPro(Action? action, float tdl)
{
    public Action? cb = action;
    public long timeDelay = (long)(tdl * 1000);

    /// <summary>When the callback was queued, in milliseconds since the start, by a clock that can't be set back.</summary>
    public long tAddCb = Now;

    internal static long Now => (long)Math.Round(Time.RealNow * 1000);
}
