using MergeBoard;

// The chain across the jar and the key that opens it.
public sealed partial class AdventureMode
{
    const float KeyTime = 0.5f, KeyGrowTime = 0.15f, ChainRemovalDelay = 2;

    public ChainMission? chain;
    public bool hasChain;

    void CheckUnlockFruit(FruitType fruitType, Vector2 position)
    {
        if (!chain.Exists() || fruitType != chain.chainUnlockFruitType) return;
        var key = FlyingLayout.Key(itemContainer, GetFruitItem(fruitType)!);
        pendingFlights++;
        key.Position = position;
        key.LocalScale = Vector2.Zero;
        key.ScaleTo(1, KeyGrowTime).Id(this);
        key.RotateBy(360, KeyTime).Id(this);
        key.MoveTo(chain.Lock.Position, KeyTime).Ease(Ease.InQuad).Id(this).OnDone(() =>
        {
            pendingFlights--;
            key.Destroy();
            OpenChain();
        });
    }

    void OpenChain()
    {
        if (!hasChain || !chain.Exists()) return;
        hasChain = false;
        // The fruits that lay on the chain fall now, so wait for them to settle.
        settleTimer = 0;
        AudioManager.Instance?.PlayOneShot("Chain");
        chain.Open(bursts);
        Tweening.Call(ChainRemovalDelay, chain.Owner.Destroy, chain);
    }
}
