namespace duzero.sdk;

/// <summary>One call that waits in the main-thread queue.</summary>
public sealed class AdsCBPro(Action? action, float tdl)
{
    public Action? cb = action;
    public long timeDelay = (long)(tdl * 1000);

    /// <summary>Milliseconds since the start, on a clock that nobody can set back.</summary>
    public long tAddCb = Now;

    internal static long Now => (long)Math.Round(Time.RealNow * 1000);
}
