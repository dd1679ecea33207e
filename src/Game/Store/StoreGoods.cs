namespace duzero.sdk;

/// <summary>
/// The only way in which paid goods reach the player. The owner of the balances sets the callbacks. They run in the step that
/// also records the order, so that a crash can neither lose goods nor grant them twice.
/// </summary>
public static class StoreGoods
{
    static readonly Action<DataResource[]> noHandler = static _ => throw new InvalidOperationException("no handler for store goods");

    static StoreGoods() => Statics.OnReset(static () =>
    {
        Grant = noHandler;
        Sold = static _ => { };
    });

    public static Action<DataResource[]> Grant { get; set; } = noHandler;

    /// <summary>Called in the same step as <see cref="Grant"/>, with the catalogue id of the product that was sold.</summary>
    public static Action<string> Sold { get; set; } = static _ => { };
}
