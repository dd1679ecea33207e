using R3;

namespace master;

/// <summary>Observable values by name. A new subscriber immediately receives the current value.</summary>
public static class Observer
{
    static readonly Dictionary<string, ReactiveProperty<object?>> dicObservable = [];

    static Observer()
    {
        ObservableSystem.RegisterUnhandledExceptionHandler(static e => Log.Error("subscriber failed", e));
        Statics.OnReset(dicObservable.Clear);
    }

    /// <summary>Sets a value. With <paramref name="isForce"/>, subscribers are notified even if it hasn't changed.</summary>
    public static void Notify(string notiName, object? value1, bool isForce)
    {
        if (!dicObservable.TryGetValue(notiName, out var value)) dicObservable[notiName] = new(value1);
        else if (isForce) value.OnNext(value1);
        else value.Value = value1;
    }

    public static ReactiveProperty<object?> getReactiveProperty(string notiName, object? defaultValue)
    {
        if (dicObservable.TryGetValue(notiName, out var value)) return value;
        value = new(defaultValue);
        dicObservable.Add(notiName, value);
        return value;
    }

    public static ReadOnlyReactiveProperty<object?> GetObservable(string notiName, object? defaultValue) =>
        getReactiveProperty(notiName, defaultValue);
}
