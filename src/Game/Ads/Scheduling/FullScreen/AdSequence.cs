namespace duzero.sdk;

/// <summary>
/// An accepted request for a full-screen ad, including a second ad that may join it. Even if the networks report states twice,
/// late or never, the caller receives each state at most once and exactly one final state.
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
