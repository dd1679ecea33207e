/// <summary>Rearranges the fruits of a level so that nothing merges before the player's first move.</summary>
static class Settling
{
    const int MostTurns = 12, CalmTries = 3;
    const float RestTime = 6, Apart = 0.06f;

    static readonly FruitType[] laidSizes = [FruitType.Size1, FruitType.Size2, FruitType.Size3, FruitType.Size4, FruitType.Size5];

    /// <summary>Returns false if some fruits still merge by themselves after the last attempt.</summary>
    public static bool Settle(this LevelData data, Func<int, Trial> newTry)
    {
        for (var turn = 0; turn < MostTurns; turn++)
        {
            LevelFiles.Write(data);
            LayWhereTheyRest(data, newTry);
            PartLikes(data.fruits!);
            LevelFiles.Write(data);
            if (Enumerable.Range(1, CalmTries).All(StaysCalm)) return true;
        }
        return false;

        bool StaysCalm(int number)
        {
            using var trial = newTry(number);
            return JarTry.StaysCalm(trial);
        }
    }

    static void LayWhereTheyRest(LevelData data, Func<int, Trial> newTry)
    {
        using var trial = newTry(1);
        foreach (var (fruit, place) in data.fruits!.Zip(JarTry.Rest(trial, RestTime)))
            if (!fruit.inIce)
                fruit.position = place;
    }

    /// <summary>Changes each fruit that touches one of its own size to the nearest size that touches none.</summary>
    static void PartLikes(List<FruitLVData> fruits)
    {
        foreach (var fruit in fruits)
            if (TouchesLike(fruit, fruit.fruitType))
                fruit.fruitType = laidSizes.Where(size => !TouchesLike(fruit, size)).OrderBy(size => Math.Abs(size - fruit.fruitType)).FirstOrDefault(fruit.fruitType);

        bool TouchesLike(FruitLVData fruit, FruitType size) => !fruit.inIce && fruits.Exists(other => other != fruit && !other.inIce
            && other.fruitType == size && Vector2.Distance(other.position, fruit.position) < 2 * JarEyes.RadiusOf((int)size) + Apart);
    }
}
