using MergeBoard;

// The chain across the jar and the key that opens it.
public partial class AdventureMode
{
    const float KeyTime = 0.5f, SecondsToGrow = 0.15f, ChainRemains = 2;

    public ChainMission? chain;
    public bool hasChain;

    void CheckUnlockFruit(FruitType fruitType, Vector2 position)
    {
        if (!chain.Exists() || fruitType != chain.chainUnlockFruitType) return;
        var key = FlyingLayout.Key(itemContainer, GetFruitItem(fruitType)!);
        key.Position = position;
        underWay++;
        key.LocalScale = Vector2.Zero;
        key.ScaleTo(1, SecondsToGrow).Id(this);
        key.RotateBy(360, KeyTime).Id(this);
        key.MoveTo(chain.Lock.Position, KeyTime).Ease(Ease.InQuad).Id(this).OnDone(() =>
        {
            underWay--;
            key.Destroy();
            OpenChain();
        });
    }

    void OpenChain()
    {
        if (!hasChain || !chain.Exists()) return;
        hasChain = false;
        // The fruits that lay on it fall now: wait for them to settle.
        quietSeconds = 0;
        AudioManager.Instance?.PlayOneShot("Chain");
        chain.Open(bursts);
        Tweening.Call(ChainRemains, chain.Owner.Destroy, chain);
    }
}
