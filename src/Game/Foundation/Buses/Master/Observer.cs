using R3;

namespace master;

/// <summary>Values by name that can be watched. A new subscriber hears the present value at once.</summary>
public static class Observer
{
    static readonly Dictionary<string, ReactiveProperty<object?>> dicObservable = [];

    static Observer()
    {
        ObservableSystem.RegisterUnhandledExceptionHandler(static e => Log.Error("a subscriber failed", e));
        Statics.OnReset(dicObservable.Clear);
    }

    /// <summary>Sets a value; with force its subscribers hear also of an unchanged one.</summary>
    public static void Notify(string notiName, object? value1, bool isForce)
    {
        if (!dicObservable.TryGetValue(notiName, out var value)) dicObservable[notiName] = new(value1);
        else if (isForce) value.OnNext(value1);
        else value.Value = value1;
    }

    public static ReactiveProperty<object?> getReactiveProperty(string notiName, object? defaultValue)
    {
        if (!dicObservable.TryGetValue(notiName, out var value)) dicObservable[notiName] = value = new(defaultValue);
        return value;
    }

    public static ReadOnlyReactiveProperty<object?> GetObservable(string notiName, object? defaultValue) =>
        getReactiveProperty(notiName, defaultValue);
}
