namespace Fazzle.KnifesHit;

/// <summary>Knives are thrown into a turning log, through the apples on it, and never onto another knife.</summary>
public sealed class KnifeHit : AbsMiniGame
{
    const float SecondsToNext = 0.12f;

    /// <summary>Makes a knife for the given game, ready to be thrown.</summary>
    public required Func<KnifeHit, Knife> knifePrefabs;
    public required KnifeCounter knifeCounter;
    public required Circle circle;

    /// <summary>Knives left to throw.</summary>
    public required int totalKnifes;

    /// <summary>Knives that must still stick.</summary>
    public required int levelRequirement;

    /// <summary>Apples still to hit.</summary>
    public required int appleRequirement;
    public Knife? currentKnife;
    internal int applesHit;

    public override void Initialize(DataMiniGame? data)
    {
        base.Initialize(data);
        knifeCounter.Init(totalKnifes);
        CreateKnife();
    }

    /// <summary>Ends the level if it is decided. Called once a knife has stuck, as only then is it known which apples it hit.</summary>
    internal void CheckWin()
    {
        levelRequirement--;
        if (levelRequirement <= 0 && appleRequirement <= 0)
        {
            Win();
        }
        else if (totalKnifes == 0)
        {
            var missedApple = circle.Owner.GetAllBelow<Apple>().FirstOrDefault(static apple => !apple.IsHit)?.Owner;
            Lose((missedApple ?? circle.Owner).Position);
        }
    }

    protected override void OnTap()
    {
        if (totalKnifes == 0 || currentKnife is not { } knife) return;
        SoundManager.Instance.PlaySFX("Knife");
        totalKnifes--;
        currentKnife = null;
        knife.ThrowKnife();
        knifeCounter.Minus();
        if (totalKnifes > 0) Tweening.Call(SecondsToNext, CreateKnife, this);
    }

    protected override void OnWin()
    {
        circle.Break();
        ShakeCamera(0.15f, 0.3f);
        base.OnWin();
    }

    // Stops the log, which would otherwise turn the mistake out of the ring that marks it.
    protected override void OnLose()
    {
        circle.Get<LogRotation>().IsOn = false;
        base.OnLose();
    }

    void CreateKnife()
    {
        if (!IsDecided) currentKnife = knifePrefabs(this);
    }
}
