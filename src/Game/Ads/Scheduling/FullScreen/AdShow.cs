namespace duzero.sdk;

/// <summary>How a full-screen ad should appear. Times are in seconds.</summary>
/// <param name="Wait">Delay during which the waiting cover is shown.</param>
/// <param name="Hold">Delay that keeps two ads apart; native ads apply it themselves.</param>
/// <param name="CloseAfter">Seconds until a native ad can be closed.</param>
sealed record AdShow(string Placement, float Wait, float Hold, bool HideClose, bool IsSecond, int CloseAfter, bool CloseOnClick)
{
    public float Delay => IsSecond ? Wait : Wait + Hold;
    public int HoldMs => (int)(Hold * 1000);
}
