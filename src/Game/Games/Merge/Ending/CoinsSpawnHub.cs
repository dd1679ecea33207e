/// <summary>Scatters a burst of coins and flies them to their counter. Nothing in the game uses this.</summary>
public sealed class CoinsSpawnHub : Singleton<CoinsSpawnHub>
{
    const float MaxDelay = 0.4f, Scatter = 0.5f;

    /// <summary>Cloned for each coin.</summary>
    public required SceneObject coinPf;
    public required SceneObject target, spawnPosition;
    public int coinAmount = 18;

    int _coinAmount;

    /// <summary>Spawns the coins. The callbacks run for each coin that arrives, for the last one, and for an arbitrary one.</summary>
    public void SpawnCoins(Action? onComplete, Action? onCompleteEnd, Action? onFirstGoldReachDestination)
    {
        _coinAmount = coinAmount;
        for (var i = 0; i < coinAmount; i++)
        {
            var isFirst = i == 0;
            Tweening.Call(Dice.Between(0, MaxDelay),
                () => SpawnCoin(onComplete, onCompleteEnd, isFirst ? onFirstGoldReachDestination : null), this).Unscaled();
        }
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Tweens.Kill(this);
    }

    void SpawnCoin(Action? onComplete, Action? onCompleteEnd, Action? onFirst)
    {
        var coin = coinPf.Clone(Owner);
        coin.ActiveSelf = true;
        coin.LocalScale = Vector2.Zero;
        coin.Position = spawnPosition.Position;
        var scatterPosition = coin.Position + new Vector2(Dice.Between(-Scatter, Scatter), Dice.Between(-Scatter, Scatter));
        new Sequence(this)
            .Append(coin.ScaleTo(Dice.Between(1.05f, 1.3f), Dice.Between(0.1f, 0.2f)))
            .Append(coin.ScaleTo(Dice.Between(0.6f, 0.9f), Dice.Between(0.1f, 0.2f)))
            .Append(coin.ScaleTo(1, Dice.Between(0.1f, 0.2f)))
            .Gap(Dice.Between(0.1f, 0.3f))
            .Append(coin.MoveTo(target.Position, Dice.Between(0.4f, 0.6f)).Ease(Ease.InBack))
            .Insert(0, coin.MoveTo(scatterPosition, Dice.Between(0.1f, 0.3f)))
            .OnDone(() =>
            {
                _coinAmount--;
                onComplete?.Invoke();
                if (_coinAmount == 0) onCompleteEnd?.Invoke();
                onFirst?.Invoke();
                coin.Destroy();
            });
    }
}
