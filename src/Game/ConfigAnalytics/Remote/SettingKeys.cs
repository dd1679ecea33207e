using System.Collections;

namespace duzero.sdk;

/// <summary>
/// Maps the members of a remote JSON object to their setters, which are called in the order of this list. A value of the wrong
/// type throws, and the remaining members aren't applied.
/// </summary>
sealed class SettingKeys<T> : IEnumerable
{
    readonly List<(string Key, Action<T, object?> Set)> keys = [];

    public void Apply(T target, Dictionary<string, object?> values)
    {
        foreach (var (key, set) in keys)
        {
            if (values.TryGetValue(key, out var value))
                set(target, value);
        }
    }

    public void Add(string key, Action<T, int> set) => keys.Add((key, (target, value) => set(target, Remote.Int(value))));
    public void Add(string key, Action<T, string> set) => keys.Add((key, (target, value) => set(target, Remote.Text(value))));
    public void Add(string key, Action<T, Dictionary<string, object?>?> set) =>
        keys.Add((key, (target, value) => set(target, value == null ? null : Remote.Object(value, key))));

    IEnumerator IEnumerable.GetEnumerator() => keys.GetEnumerator();
}
