using System.Collections;

namespace duzero.sdk;

/// <summary>
/// The members of a remote JSON object and what each of them sets. They are applied in the order of this list; one of the wrong
/// kind throws and ends the taking over.
/// </summary>
sealed class SettingKeys<T> : IEnumerable
{
    readonly List<(string Key, Action<T, object?> Set)> keys = [];

    public void Apply(T target, Dictionary<string, object?> values)
    {
        foreach (var (key, set) in keys)
            if (values.TryGetValue(key, out var value))
                set(target, value);
    }

    public void Add(string key, Action<T, int> set) => keys.Add((key, (target, value) => set(target, Remote.Int(value))));
    public void Add(string key, Action<T, string> set) => keys.Add((key, (target, value) => set(target, Remote.Text(value))));
    public void Add(string key, Action<T, Dictionary<string, object?>?> set) => keys.Add((key, (target, value) => set(target, value == null ? null : Remote.Object(value, key))));

    IEnumerator IEnumerable.GetEnumerator() => keys.GetEnumerator();
}
