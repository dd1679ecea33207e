/// <summary>A key with its value, for records that are saved.</summary>
public sealed class KeyValue<TKey, TValue>
{
    public TValue Value = default!;
    public TKey Key = default!;
}
