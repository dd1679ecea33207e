using Merge;

/// <summary>The dropper of the endless game, whose first fruit is always the smallest.</summary>
public sealed class BlockScreen : ClassicDropper
{
    const float Pause = 0.5f;

    protected override float LineLength => 6.77f;

    public override void SpawnSpecialFruit()
    {
        base.SpawnSpecialFruit();
        Log.Info("SpecialFruit");
    }

    protected override void SpawnFruit()
    {
        if (canSpawnSpecialFruit && specialFruit != null)
        {
            currentFruit = CreateFruit(specialFruit, GetSpawnPosition());
        }
        else
        {
            currentFruit = CreateFruit(spawnableFruits[nextfruitIndex], GetSpawnPosition());
            SetNextFruitIndex();
        }
        canSpawnSpecialFruit = false;
    }

    protected override void Release()
    {
        HideLine();
        if (currentFruit.Exists()) Drop(currentFruit);
        canControl = false;
        isControlling = false;
        Tweening.Call(Pause, () =>
        {
            currentFruit = null;
            canControl = true;
        }, Owner).Unscaled();
    }
}
