/// <summary>Rearranges the fruits of a level so that nothing merges before the player's first move.</summary>
static class Settling
{
    const int MaxAttempts = 12, StableTries = 3;
    const float RestTime = 6, Gap = 0.06f;

    static readonly FruitType[] looseSizes = [FruitType.Size1, FruitType.Size2, FruitType.Size3, FruitType.Size4, FruitType.Size5];

    /// <summary>Returns false if some fruits still merge by themselves after the last attempt.</summary>
    public static bool Settle(this LevelData data, Func<int, Trial> newTrial)
    {
        for (var attempt = 0; attempt < MaxAttempts; attempt++)
        {
            LevelFiles.Write(data);
            MoveToRestingPositions(data, newTrial);
            BreakUpPairs(data.fruits!);
            LevelFiles.Write(data);
            if (Enumerable.Range(1, StableTries).All(IsStable)) return true;
        }
        return false;

        bool IsStable(int number)
        {
            using var trial = newTrial(number);
            return JarTry.IsStable(trial);
        }
    }

    static void MoveToRestingPositions(LevelData data, Func<int, Trial> newTrial)
    {
        using var trial = newTrial(1);
        foreach (var (fruit, position) in data.fruits!.Zip(JarTry.RestingPositions(trial, RestTime)))
        {
            if (!fruit.inIce)
                fruit.position = position;
        }
    }

    /// <summary>Changes each fruit that touches one of its own size to the nearest size that touches none.</summary>
    static void BreakUpPairs(List<FruitLVData> fruits)
    {
        foreach (var fruit in fruits)
        {
            if (TouchesSameSize(fruit, fruit.fruitType))
            {
                fruit.fruitType = looseSizes.Where(size => !TouchesSameSize(fruit, size))
                    .OrderBy(size => Math.Abs(size - fruit.fruitType)).FirstOrDefault(fruit.fruitType);
            }
        }

        bool TouchesSameSize(FruitLVData fruit, FruitType size)
        {
            if (fruit.inIce) return false;
            var reach = 2 * JarModel.RadiusOf((int)size) + Gap;
            return fruits.Exists(other =>
                other != fruit && !other.inIce && other.fruitType == size && Vector2.Distance(other.position, fruit.position) < reach);
        }
    }
}
