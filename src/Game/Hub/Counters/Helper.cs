using System.Collections;

namespace Pimbrel;

/// <summary>Countdowns and routines of the chapters that go on through every scene, short money texts, and a shuffle.</summary>
public static class Helper
{
    static ImmortalObject? _obj;

    public static ImmortalObject Object => _obj.Exists() ? _obj : _obj = new SceneObject(nameof(ImmortalObject)).Add<ImmortalObject>();

    public static Routine StartCoroutine(IEnumerator steps) => Object.Run(steps);

    public static Counter CreateCounter(float duration, Action? complete) => Object.GetCounter(duration, complete);

    /// <summary>12345 reads "12K"; amounts below 10,000 stand in full.</summary>
    public static string ConvertMoneyToString(long money) => global::Helper.ConvertMoneyToString(money);

    /// <summary>A copy in random order.</summary>
    public static List<T> Shuffle<T>(IEnumerable<T> list) => [.. list.OrderBy(static _ => Dice.Shared.Next())];

    /// <summary>A countdown of the chapters.</summary>
    public sealed class Counter(float duration, Action? complete) : global::Helper.Counter(duration, complete);
}
