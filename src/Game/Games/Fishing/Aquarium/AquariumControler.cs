using System.Collections;
using System.Globalization;

namespace Fishing;

/// <summary>Spawns the items in the sea: a few before the first tap, then one after another, more slowly the fuller the sea is.</summary>
public sealed class AquariumControler : SceneSingleton<AquariumControler>
{
    const int InitialItems = 5;
    const float FullDelay = 5, FishSpawnX = 4, DriftSpawnX = 3, TrashMinY = -4, InitialSpread = 2.2f;

    /// <summary>Parent of all items in the sea.</summary>
    public required SceneObject aquarium;
    public required ItemKind[] fishes, trashes;

    /// <summary>Creates an item; takes its kind, its parent and its position.</summary>
    public required Func<ItemKind, SceneObject, Vector2, ItemMovingController> create;

    /// <summary>Number of fish at which the sea counts as full.</summary>
    public int maxFishCount = 15;

    /// <summary>Seconds between two spawns in a nearly full sea.</summary>
    public float initialDelay = 3;

    /// <summary>Seconds between two spawns in an empty sea.</summary>
    public float minDelay = 0.2f;

    /// <summary>Probability of each kind of fish.</summary>
    public float[] spawnRates = [0.1f, 0.1f, 0.1f, 0.1f, 0.1f, 0.1f, 0.1f, 0.1f, 0.1f];

    /// <summary>Probabilities of fish and of trash.</summary>
    public float[] iteamRates = [0.85f, 0.15f];

    /// <summary>
    /// Number of spawned fish minus the number of caught items. Trash counts as caught, too, so the result may be negative.
    /// </summary>
    public int fishCount;
    public bool isPause { get; private set; }

    /// <summary>The items in the sea that have not been caught.</summary>
    public List<ItemMovingController> Swimming { get; } = [];

    static GameManager Game => GameManager.Instance!;
    static int RandomSide => Dice.Shared.Next(2) * 2 - 1;

    protected override void OnStart()
    {
        Game.startEvent += InitializeAqua;
        Game.fishingEvent += SpawnFishHandler;
        Game.pause += SpawnPause;
        Game.unPause += SpawnUnPause;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (GameManager.Instance is not { } game) return;
        game.startEvent -= InitializeAqua;
        game.fishingEvent -= SpawnFishHandler;
        game.pause -= SpawnPause;
        game.unPause -= SpawnUnPause;
    }

    public void InitializeAqua()
    {
        ClearAquarium();
        for (var i = 0; i < InitialItems; i++) SpawmFish();
        // The first items start anywhere, so that the sea doesn't fill up from the sides.
        foreach (var item in aquarium.Children) item.Position = item.Position with { X = Dice.Between(-InitialSpread, InitialSpread) };
    }

    public void SpawnFishHandler() => Run(Spawn());
    public void SpawnPause() => isPause = true;
    public void SpawnUnPause() => isPause = false;

    public void ClearAquarium()
    {
        foreach (var item in aquarium.Children.ToArray()) item.DestroyNow();
        fishCount = 0;
    }

    public void SpawmFish()
    {
        if (GetRandomIndex(iteamRates) == 1)
        {
            SpawnDrifting(trashes[Dice.Shared.Next(trashes.Length)], 0, TrashMinY);
            return;
        }
        var kind = fishes[GetRandomIndex(spawnRates)];
        create(kind, aquarium, new Vector2(RandomSide * FishSpawnX, Dice.Between(kind.Depth.Bottom, kind.Depth.Top)));
        fishCount++;
    }

    /// <summary>Spawns an item that drifts in from one side at a constant depth.</summary>
    public void SpawnDrifting(ItemKind kind, float highest, float lowest)
    {
        var depth = Dice.Between(lowest, highest);
        create(kind with { Depth = (depth, depth) }, aquarium, new Vector2(RandomSide * DriftSpawnX, depth));
    }

    /// <summary>
    /// Returns a random index with the given probabilities. If they add up to less than 1, the last index gets the remainder.
    /// </summary>
    public static int GetRandomIndex(float[] rates)
    {
        var value = Dice.Shared.NextSingle();
        var sum = 0f;
        for (var i = 0; i < rates.Length; i++)
        {
            sum += rates[i];
            if (value < sum) return i;
        }
        return rates.Length - 1;
    }

    public float CalculateSpawnDelay() =>
        fishCount >= maxFishCount ? FullDelay : float.Lerp(minDelay, initialDelay, Math.Clamp((float)fishCount / maxFishCount, 0, 1));

    IEnumerator Spawn()
    {
        while (Game.gameState == GameState.Fishing)
        {
            var delay = CalculateSpawnDelay();
            Log.Info(string.Create(CultureInfo.InvariantCulture, $"Delay Spawn: {delay} ---- Fish In Aquarium :{fishCount}"));
            yield return Wait.Seconds(delay);
            if (!isPause && Game.gameState == GameState.Fishing) SpawmFish();
        }
    }
}
