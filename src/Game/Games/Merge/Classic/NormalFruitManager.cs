using Merge;

/// <summary>A slower dropper than <see cref="BlockScreen"/>: a second passes between two fruits. Nothing in the game uses this.</summary>
public sealed class NormalFruitManager : ClassicDropper
{
    const float Pause = 1;

    protected override float LineLength => 15;

    protected override void OnStart()
    {
        SetNextFruitIndex();
        base.OnStart();
    }

    protected override void SpawnFruit()
    {
        var kind = canSpawnSpecialFruit && specialFruit != null ? specialFruit : spawnableFruits[nextfruitIndex];
        currentFruit = CreateFruit(kind, GetSpawnPosition());
        SetNextFruitIndex();
    }

    protected override void Release()
    {
        HideLine();
        if (currentFruit.Exists()) Drop(currentFruit);
        canSpawnSpecialFruit = false;
        isControlling = false;
        canControl = false;
        StartControlTimer();
    }

    void StartControlTimer() => Tweening.Call(Pause, StopControlTimer, Owner);

    void StopControlTimer()
    {
        currentFruit = null;
        canControl = true;
    }
}
