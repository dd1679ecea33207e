using Hub;
using Merge;
using Pimbrel;

namespace Game.Tests;

public sealed class MergeFromHubTests
{
    [Fact]
    public void A_won_level_leads_home_and_does_not_affect_the_next_visit()
    {
        using var game = new HubGame(start: [("heart", 2)], hasVideos: true);
        for (var visit = 1; visit <= 2; visit++)
        {
            game.Tap("TabBar/Buttons/games", "game_merge");
            Assert.True(game.Host.RunUntil(static () => GameManager.Instance?.currentMode != null, 10));
            game.Host.Run(5);
            UIManager.Instance!.HideAllPopup();
            var mode = (AdventureMode)GameManager.Instance!.currentMode!;
            foreach (var goal in mode.levelData!.missionRequires)
                mode.CheckFruitMission(goal.itemID, goal.itemType, goal.requireAmount, Vector2.Zero);
            Assert.True(game.Host.RunUntil(static () => UIManager.Instance!.CurrentScreen is UIADWinScreen, 15));
            game.Host.Run(1);
            game.Tap("UIADWinScreen/Window/Buttons/ClaimDouble");
            game.Host.Run(1);
            Assert.Null(GameManager.Instance);
            Assert.True(HubGame.Hub.homeUI.Owner.IsActive);
            Assert.Equal(1 + visit, DataManager.Level);
            Assert.Equal(2 + 6 * visit, HubGame.Balances.GetHeart());
        }
    }

    [Fact]
    public void Making_the_fruit_that_a_chapter_asks_for_shows_what_it_earns()
    {
        var tasks = ChapterList.Create().listChapter.chapter[0].dataChapter.listTasks.SelectMany(static group => group.tasks).ToList();
        var first = tasks.FindIndex(static task => task.type == TaskChapter.TaskType.Merge);
        using var game = new HubGame(start: [.. tasks.Take(first).Select(static task => (task.taskName + "_Unlocked", 1))]);
        game.Tap("HomeUI/Chapter", "UiBuildButton/Build");
        game.Host.Run(5);
        Make(tasks[first].mergeType - 1);
        Assert.Null(Scenes.Find<ChapterPrizePopup>());
        Make(tasks[first].mergeType);
        Assert.NotNull(Scenes.Find<ChapterPrizePopup>());

        void Make(int size)
        {
            var level = (AdventureMode)GameManager.Instance!.currentMode!;
            for (var y = 0; y < 2; y++)
                level.SpawnFruit((FruitType)(size - 2), new Vector2(0, y - 3), enablePhysic: true, animationSpawn: false, addList: true);
            game.Host.Run(1);
        }
    }
}
