namespace Pimbrel;

/// <summary>The daily gift.</summary>
public sealed partial class UIDaily : Component
{
    static UIDaily() => Statics.OnReset(static () => IsClaim = false);

    /// <summary>A claim is being paid out: the popup stays open.</summary>
    public static bool IsClaim;

    /// <summary>Runs after a plain claim.</summary>
    public Action? _callGameUI;

    /// <summary>Opens the popup on a new day.</summary>
    public void CheckDay() { }
}
