using Merge;

/// <summary>Builds a level from its plan: load sets the size of its main goal, crowd the number of loose fruits in the jar.</summary>
sealed class LevelMaker(Plan plan, int load, int crowd)
{
    /// <summary>Up to this level, only fruits are frozen in ice.</summary>
    const int FrozenObjectsAfter = 55;
    const float ChainHeight = -0.4f, BoxRadius = 0.58f, IceRadius = 0.85f;

    /// <summary>Main goal for each load: a fruit size (from 1) and an amount.</summary>
    public static readonly (int Size, int Amount)[] GoalsByLoad =
    [
        (4, 1), (4, 2), (5, 1), (4, 3), (5, 2), (6, 1), (5, 3), (6, 2),
        (5, 5), (7, 1), (6, 3), (6, 4), (7, 2), (8, 1), (7, 3), (8, 2),
    ];

    readonly Random random = new(plan.Level * 977 + plan.Random.Next());
    readonly LevelData data = new() { level = plan.Level };
    readonly List<MissionRequire> goals = [];
    readonly Queue<Vector2> cells = new(plan.Elements.Contains(Element.Water) ? SurfaceCells(plan) : Patterns.Cells(plan.Pattern));
    readonly List<(Vector2 Position, float Radius, int Size)> occupied = [];

    int MaxGoals => plan switch
    {
        { HasScore: true } => 2,
        { Limit: Limit.Time } => 3,
        _ => 4,
    };

    /// <summary>Upper limit for objects: below the chain if there is one, otherwise well below the line.</summary>
    float Ceiling => plan.Elements.Contains(Element.Chain) ? ChainHeight - 0.9f : 0.9f;

    public LevelData Make()
    {
        if (plan.HasScore)
        {
            data.hasScoreCount = true;
            data.scoreRemaining = 300 + 100 * load;
        }
        else
        {
            AddFruitGoals(GoalsByLoad[load].Size, GoalsByLoad[load].Amount);
        }

        // Objects that don't move are placed first, so that the others can rest on them.
        foreach (var element in plan.Elements.OrderBy(static element => element is Element.Ice or Element.Rock or Element.RoundBox))
            Add(element);
        AddLooseFruits();
        data.missionRequires = [.. goals];
        return data;
    }

    /// <summary>Returns the cells near the water's surface: fruits float, so they would never touch anything at the bottom.</summary>
    static IEnumerable<Vector2> SurfaceCells(Plan plan)
    {
        const float lowestRow = -3, lowRows = -2, rise = 1.8f;
        var top = plan.Elements.Contains(Element.Chain) ? lowestRow : lowRows;
        return Patterns.Cells(plan.Pattern).Where(cell => cell.Y < top).Select(static cell => cell + new Vector2(0, rise));
    }

    /// <summary>
    /// Adds one of three variants of the main goal. They take equally long, because one fruit needs two of the size below.
    /// </summary>
    void AddFruitGoals(int size, int amount)
    {
        var variant = size < 6 ? 0 : plan.Level % 3;
        switch (variant)
        {
            case 0:
                AddGoal(ItemType.Fruit, size, amount);
                break;
            case 1:
                AddGoal(ItemType.Fruit, size - 1, 2 * amount);
                break;
            default:
                AddGoal(ItemType.Fruit, size - 1, amount);
                AddGoal(ItemType.Fruit, size - 2, 2 * amount);
                break;
        }
    }

    void Add(Element element)
    {
        var count = Math.Min(cells.Count, 2 + (plan.Level > 30 ? random.Next(2) : 0));
        switch (element)
        {
            case Element.Box: AddObjects(ObjectIds.Box, count + 1, count + 1); break;
            case Element.RoundBox: AddObjects(ObjectIds.RoundBox, count, count); break;
            case Element.TinBox: AddObjects(ObjectIds.TinBox, count, count); break;
            case Element.Bug: AddObjects(random.Next(2) == 0 ? ObjectIds.Beetle : ObjectIds.Bee, count, count); break;
            case Element.Rock: AddObjects(ObjectIds.Rock, 1, plan.Level < 60 ? 4 : 6); break;
            case Element.Ice: AddIce(count); break;
            case Element.Cup: AddCups(Math.Min(count, 2)); break;
            case Element.Chain: AddChain(); break;
            case Element.Water: data.hasWater = true; break;
        }
    }

    void AddObjects(int id, int count, int amount)
    {
        var placed = 0;
        while (placed < count && cells.TryDequeue(out var cell))
        {
            data.items.Add(new Items { itemID = id, itemType = ItemType.Object, position = cell });
            occupied.Add((cell, BoxRadius, -1));
            placed++;
        }
        if (placed > 0) AddGoal(ItemType.Object, id, id == ObjectIds.Rock ? amount : placed);
    }

    void AddIce(int count)
    {
        var placed = 0;
        while (placed < count && cells.TryDequeue(out var cell))
        {
            cell = cell with { X = Math.Clamp(cell.X, -2, 2) };
            while (occupied.Exists(t => Vector2.Distance(t.Position, cell) < t.Radius + 0.7f)) cell.Y += 0.3f;
            if (cell.Y > Ceiling) break;

            if (plan.Level > FrozenObjectsAfter && random.Next(3) == 0)
            {
                data.items.Add(new Items
                {
                    itemID = random.Next(2) == 0 ? ObjectIds.RoundBox : ObjectIds.Beetle,
                    itemType = ItemType.Object,
                    position = cell,
                    inIce = true,
                });
            }
            else
            {
                data.fruits!.Add(new FruitLVData { fruitType = (FruitType)random.Next(1, 4), position = cell, inIce = true });
            }
            occupied.Add((cell, IceRadius, -1));
            placed++;
        }
        if (placed > 0) AddGoal(ItemType.Object, ObjectIds.Ice, placed);
    }

    void AddCups(int count)
    {
        var placed = 0;
        while (placed < count && cells.TryDequeue(out var cell))
        {
            data.cups!.Add(new CupData { itemID = ObjectIds.Cup, fruitType = (FruitType)random.Next(1, 4), position = cell });
            occupied.Add((cell, BoxRadius, -1));
            placed++;
        }
        if (placed > 0) AddGoal(ItemType.Cup, ObjectIds.Cup, placed);
    }

    void AddChain()
    {
        data.chainData = new ChainData
        {
            hasChain = true,
            itemID = ObjectIds.Chain,
            fruitType = plan.Level < 60 ? FruitType.Size3 + random.Next(2) : FruitType.Size4,
            position = new Vector2(0, ChainHeight),
        };
    }

    void AddGoal(ItemType type, int id, int amount)
    {
        if (goals.Count < MaxGoals) goals.Add(new MissionRequire { itemType = type, itemID = id, requireAmount = amount });
    }

    /// <summary>Adds the loose fruits, once everything else has been placed.</summary>
    void AddLooseFruits()
    {
        if (crowd > 0) Scatter(crowd);
        else if (data.chainData != null) Scatter(4 + random.Next(4));
    }

    /// <summary>Fills the gaps with random fruits from the floor up, keeping fruits of the same size apart.</summary>
    void Scatter(int count)
    {
        const float step = 0.62f, left = -2.2f, bottom = -3.1f, halfWidth = 2.68f, gapBetweenEquals = 0.5f;
        for (var y = bottom; count > 0 && y < Ceiling; y += step)
        {
            for (var x = left + 0.25f * random.NextSingle(); count > 0 && x < -left; x += step + 0.25f * random.NextSingle())
            {
                var size = (int)(5 * MathF.Pow(random.NextSingle(), 1.4f));
                var radius = MergeBalance.Current.fruits[size].scale;
                var center = new Vector2(x, y + radius - 0.3f);
                var isOutside = MathF.Abs(x) + radius > halfWidth;
                var isTaken = occupied.Exists(t =>
                    Vector2.Distance(t.Position, center) < t.Radius + radius + (t.Size == size ? gapBetweenEquals : 0));
                if (isOutside || isTaken) continue;

                data.fruits!.Add(new FruitLVData
                {
                    fruitType = (FruitType)size,
                    position = new Vector2(MathF.Round(center.X, 2), MathF.Round(center.Y, 2)),
                });
                occupied.Add((center, radius, size));
                count--;
            }
        }
    }
}
