/// <summary>One plain object per type, taken from the <see cref="SingletonObjManager"/> or created on first use.</summary>
public abstract class SingletonObj<T> : ISingletonObj where T : class, new()
{
    static T? _instance;

    static SingletonObj() => Statics.OnReset(static () => _instance = null);

    public static T Instance => _instance ??= SingletonObjManager.Instance.OrNull()?.checkHasSingleton<T>() ?? new T();
}
