namespace Foundation;

/// <summary>The gallery's own balances with their counters, and the effects that fly icons between them and the samples.</summary>
public sealed class GalleryWallet(params CountingText[] counters)
{
    static readonly string[] icons = ["art/ui/icon-hammer", "art/ui/icon-ticket", "art/ui/icon-star"];

    readonly int[] balances = [12, 3, 48];
    CoinFx coinFx = null!;
    UnCoinFx unCoinFx = null!;

    /// <summary>Adds the effects; called after the samples are built, so that the icons fly in front of them.</summary>
    public void AddEffects(SceneObject canvas)
    {
        var kinds = icons.Zip(counters, static (icon, counter) => (icon, counter.Owner.Parent!.Get("Icon"))).ToArray();
        coinFx = canvas.AddCoinFx(kinds);
        unCoinFx = canvas.AddUnCoinFx(kinds);
    }

    /// <summary>Credits a reward at once and lets the counter catch up as the icons land.</summary>
    public void Earn(int kind, int count, SceneObject from)
    {
        balances[kind] += count;
        coinFx.PlayFx(counters[kind], balances[kind], kind, from, count);
    }

    /// <summary>
    /// Charges a price at once and calls <paramref name="done"/> after the last icon has landed. Returns false if the balance is too low.
    /// </summary>
    public bool Spend(int kind, int price, SceneObject button, SceneObject target, Action done)
    {
        if (balances[kind] < price) return false;
        balances[kind] -= price;
        counters[kind].CountTo(balances[kind]);
        unCoinFx.PlayFx(done, kind, button, target, target, price);
        return true;
    }
}
