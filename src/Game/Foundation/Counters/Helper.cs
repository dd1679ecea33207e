using System.Collections;
using System.Globalization;
using Immortal;

/// <summary>Countdowns and coroutines for code that isn't in a component, and abbreviations for large amounts of money.</summary>
public static partial class Helper
{
    static ImmortalObject? _obj;

    /// <summary>The object that outlives every scene, created on first use.</summary>
    public static ImmortalObject Object => _obj.Exists() ? _obj : _obj = new SceneObject(nameof(ImmortalObject)).Add<ImmortalObject>();

    public static Routine StartCoroutine(IEnumerator steps) => Object.Run(steps);

    /// <summary>Invokes a callback once after some seconds of game time, even if the caller has been destroyed by then.</summary>
    public static Counter CreateCounter(float duration, Action? complete) => Object.GetCounter(duration, complete);

    /// <summary>Formats 12345 as "12K"; amounts below 10,000 are written in full.</summary>
    public static string ConvertMoneyToString(long money) => money switch
    {
        >= 1_000_000_000 => Short(money / 1_000_000_000, "B"),
        >= 1_000_000 => Short(money / 1_000_000, "M"),
        >= 10_000 => Short(money / 1_000, "K"),
        _ => Short(money, ""),
    };

    static string Short(long number, string unit) => number.ToString(CultureInfo.InvariantCulture) + unit;
}
