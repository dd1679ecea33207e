namespace duzero.sdk;

/// <summary>
/// One accepted request for a full-screen ad, together with the second ad that may join it. Whatever the networks report,
/// twice, late or never, its caller hears each state at most once and exactly one ending.
/// </summary>
sealed class AdSequence(AdCallBack? caller)
{
    int told;

    public bool IsOver { get; private set; }

    public void Tell(AD_State state)
    {
        var flag = 1 << (int)state;
        if (IsOver || (told & flag) != 0) return;
        told |= flag;
        caller?.Invoke(state);
    }

    public void End(AD_State state)
    {
        if (IsOver) return;
        IsOver = true;
        caller?.Invoke(state);
    }
}
