namespace duzero.sdk;

/// <summary>
/// An accepted request for a full-screen ad, including a second ad that may join it. Even if the networks report states twice,
/// late or never, the caller receives each state at most once and exactly one final state.
/// </summary>
sealed class AdSequence(AdCallBack? callback)
{
    /// <summary>One bit for each state that the caller has received.</summary>
    int reported;

    public bool IsOver { get; private set; }

    public void Notify(AD_State state)
    {
        var flag = 1 << (int)state;
        if (IsOver || (reported & flag) != 0) return;
        reported |= flag;
        callback?.Invoke(state);
    }

    public void End(AD_State state)
    {
        if (IsOver) return;
        IsOver = true;
        callback?.Invoke(state);
    }
}
