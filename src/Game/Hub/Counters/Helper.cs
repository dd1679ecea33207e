using System.Collections;

namespace Pimbrel;

/// <summary>
/// Countdowns and routines that keep running across scenes, short money texts, and a shuffle. The game uses only <see cref="Shuffle{T}"/>.
/// </summary>
public static class Helper
{
    static ImmortalObject? _obj;

    public static ImmortalObject Object
    {
        get
        {
            if (!_obj.Exists()) _obj = new SceneObject(nameof(ImmortalObject)).Add<ImmortalObject>();
            return _obj;
        }
    }

    public static Routine StartCoroutine(IEnumerator steps) => Object.Run(steps);

    public static Counter CreateCounter(float duration, Action? complete) => Object.GetCounter(duration, complete);

    /// <summary>Shortens 12345 to "12K"; amounts below 10,000 are written in full.</summary>
    public static string ConvertMoneyToString(long money) => global::Helper.ConvertMoneyToString(money);

    /// <summary>Returns a copy in random order.</summary>
    public static List<T> Shuffle<T>(IEnumerable<T> list) => [.. list.OrderBy(static _ => Dice.Shared.Next())];

    /// <summary>The countdown of the global <see cref="global::Helper"/>, as a separate type.</summary>
    public sealed class Counter(float duration, Action? complete) : global::Helper.Counter(duration, complete);
}
