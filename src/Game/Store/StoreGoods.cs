namespace duzero.sdk;

/// <summary>
/// The one way on which paid goods reach the player. Who owns the balances sets it; it runs inside the step that also
/// remembers the order, so that a kill can neither lose nor double them.
/// </summary>
public static class StoreGoods
{
    static StoreGoods() => Statics.OnReset(static () => (Bank, Sold) = (nobody, static _ => { }));

    static readonly Action<DataResource[]> nobody = static _ => throw new InvalidOperationException("nobody takes the goods of the store");

    public static Action<DataResource[]> Bank { get; set; } = nobody;

    /// <summary>Hears in the same step which product was sold, by its catalogue id.</summary>
    public static Action<string> Sold { get; set; } = static _ => { };
}
