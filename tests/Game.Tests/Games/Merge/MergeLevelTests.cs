using Merge;

namespace Game.Tests;

public sealed class MergeLevelTests
{
    [Theory]
    [InlineData(1, 1)]
    [InlineData(200, 200)]
    [InlineData(201, 154)]
    [InlineData(202, 73)]
    [InlineData(250, 86)]
    [InlineData(500, 189)]
    [InlineData(1000, 55)]
    public void After_the_last_level_earlier_ones_repeat_in_a_fixed_order(int level, int layout) =>
        Assert.Equal(layout, DataLevelExtractor.ConvertLevel(level));

    /// <summary>A level that can't be read is replaced by a plain one, which only a warning in the log reveals.</summary>
    [Fact]
    public void Every_level_can_be_read()
    {
        var warnings = new List<string>();
        Log.Written += AddWarning;
        for (var level = 1; level <= DataLevelExtractor.MAX_LEVEL; level++) DataLevelExtractor.GetLevelData(level);
        Log.Written -= AddWarning;
        Assert.True(warnings.Count == 0, warnings.FirstOrDefault());

        void AddWarning(string kind, string text)
        {
            if (kind == "warn") warnings.Add(text);
        }
    }

    [Fact]
    public void Every_level_has_goals_that_can_be_met()
    {
        for (var level = 1; level <= DataLevelExtractor.MAX_LEVEL; level++)
        {
            var data = DataLevelExtractor.GetLevelData(level);
            Assert.Equal(level, data.level);
            foreach (var goal in data.missionRequires)
            {
                Assert.NotNull(MergeBalance.Current.Objects.GetItemObject(goal.itemID, goal.itemType));
                var available = goal.itemType switch
                {
                    ItemType.Fruit => int.MaxValue,
                    ItemType.Cup => data.cups!.Count,
                    _ when goal.itemID == ObjectIds.Ice => data.fruits!.Count(static f => f.inIce) + data.items.Count(static i => i.inIce),
                    _ => data.items.Count(item => item.itemID == goal.itemID) * (goal.itemID == ObjectIds.Rock ? 8 : 1),
                };
                Assert.True(goal.requireAmount >= 1 && goal.requireAmount <= available,
                    $"level {level}: goal of {goal.requireAmount} × {goal.itemType} {goal.itemID}, but it has only {available}");
            }
        }
    }

    [Fact]
    public void No_fruits_merge_before_the_players_first_move()
    {
        const int minFruits = 8;
        for (var level = 1; level <= DataLevelExtractor.MAX_LEVEL; level++)
        {
            var data = DataLevelExtractor.GetLevelData(level);
            // Floating fruits may drift together.
            if (data.fruits!.Count < minFruits || data.hasWater) continue;
            using var visit = new MergeVisit(level);
            Assert.True(data.fruits.Count == visit.Mode.ListFruit.Count,
                $"level {level}: {data.fruits.Count - visit.Mode.ListFruit.Count} fruits have merged");
        }
    }

    [Theory]
    [InlineData("")]
    [InlineData("{\"missionRequires\": 7}")]
    [InlineData("{}")]
    [InlineData("{\"missionRequires\": null, \"hasScoreCount\": true}")]
    public void A_damaged_level_is_replaced_by_a_plain_one(string text)
    {
        var folder = Directory.CreateTempSubdirectory();
        var root = Assets.Root;
        try
        {
            Directory.CreateDirectory(Path.Combine(folder.FullName, "Levels/Level_1"));
            File.WriteAllText(Path.Combine(folder.FullName, "Levels/ConfigLevelOrder.csv"), "Level,LevelUse,LevelType\n7,7,1\n");
            File.WriteAllText(Path.Combine(folder.FullName, "Levels/Level_1/Level00007.json"), text);
            Assets.Root = folder.FullName;
            Assert.Single(DataLevelExtractor.GetLevelData(7).missionRequires);
            Assert.Single(DataLevelExtractor.GetLevelData(8).missionRequires);
        }
        finally
        {
            Assets.Root = root;
            folder.Delete(recursive: true);
        }
    }
}
