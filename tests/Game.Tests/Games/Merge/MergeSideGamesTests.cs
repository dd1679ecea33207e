public class MergeSideGamesTests
{
    static int Stars => PimbrelMain.Manager.Instance.GetStar();

    [Fact]
    public void A_finished_mission_pays_its_stars_once_from_the_gift()
    {
        using var visit = new MergeVisit(level: 4);
        var before = Stars;
        var mission = WeeklyMissionStore.Load()!.Find(static m => m.typeMission <= WeeklyMissionEnum.Size11);
        WeeklyMissionController.StaticUpdateMissionProgress(mission.typeMission, mission.amount - 1);
        visit.Host.Run(0.1f);
        Assert.False(visit.Screen.giftNotice.ActiveSelf);

        var smaller = (FruitType)mission.typeMission - 1;
        visit.Emptied();
        foreach (var x in (IEnumerable<float>)[0, 0.5f])
            visit.Mode.SpawnFruit(smaller, new Vector2(x, -2), enablePhysic: true, animationSpawn: false, addList: true).isDropped = true;
        visit.Host.Run(1);
        Assert.True(visit.Screen.giftNotice.ActiveSelf);
        WeeklyMissionController.StaticUpdateMissionProgress(mission.typeMission, 5);

        visit.Tap("Missions");
        Assert.Equal((EGameState.PAUSE, before), (GameManager.GameState, Stars));
        visit.Host.Run(1);
        visit.Tap("Gift/Open");
        visit.Host.Run(2.5f);
        Assert.Equal((before + mission.star, 0), (Stars, WeeklyMissionStore.Gift));
        visit.Tap("PopupReceiveGift/Window/General/Claim", "WeeklyMissionPopup/Window/Close", "Missions");
        Assert.False(Scenes.FindAll<GiftBox>(withInactive: true).Exists(static gift => gift.Owner.IsActive));
        visit.Tap("WeeklyMissionPopup/Window/Close");
        Assert.Equal((EGameState.RUNNING, before + mission.star), (GameManager.GameState, Stars));
    }

    [Fact]
    public void Boosters_count_when_they_are_used_and_hammers_when_they_are_won()
    {
        using var visit = new MergeVisit(level: 30).Emptied();
        WeeklyMissionStore.WeekStart = null;
        WeeklyMissionStore.KeepWeek([new() { missions = [new() { typeMission = WeeklyMissionEnum.Booster, amount = 9 }, new() { typeMission = WeeklyMissionEnum.Hammer, amount = 9 }] }]);
        visit.Lay(FruitType.Size1, FruitType.Size4);
        visit.Tap("Booster-clear", "BoostersBelowQuestion/Window/Yes");
        DataManager.Instance!.BankWin(3);
        Assert.Equal([1, 3], WeeklyMissionStore.Load()!.Select(static m => m.progress));
    }

    [Fact]
    public void The_pause_leads_to_the_endless_jars_and_back_to_the_level()
    {
        using var visit = new MergeVisit(level: 4);
        visit.Tap("PauseButton", "Endless", "Map2");
        Assert.Equal((1, EGameState.RUNNING), (((ClassicMode)GameManager.Instance!.currentMode!).map, GameManager.GameState));
        Assert.Null(Scenes.Find<AdventureMode>());
        visit.Host.Tap(new Vector2(30, 900));
        visit.Host.Run(2);
        Assert.Single(Scenes.FindAll<Fruit>());
        visit.Host.Press(Key.Escape);
        visit.Host.Run(0.7f);
        visit.Tap("Restart");
        Assert.Equal(1, ((ClassicMode)GameManager.Instance.currentMode!).map);
        Assert.Empty(Scenes.FindAll<Fruit>());
        visit.Tap("PauseButton", "Levels");
        Assert.IsType<AdventureMode>(GameManager.Instance.currentMode);
        Assert.Empty(Scenes.FindAll<ClassicMode>(withInactive: true));
        Assert.Empty(Scenes.FindAll<ClassicScreen>(withInactive: true));
        Assert.Equal(4, DataManager.Level);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_slow_double_click_on_continue_drops_nothing(bool isEndless)
    {
        using var visit = new MergeVisit(level: 4);
        if (isEndless) visit.Tap("PauseButton", "Endless");
        else visit.Emptied();
        visit.Tap("PauseButton");
        visit.Host.Tap("Continue");
        Assert.True(visit.Host.RunUntil(static () => GameManager.GameState == EGameState.RUNNING, 1));
        var before = Scenes.FindAll<Fruit>().Count();
        visit.Host.Tap(new Vector2(30, 300));
        visit.Host.Run(0.5f);
        Assert.Equal(before, Scenes.FindAll<Fruit>().Count());
        visit.Host.Tap(new Vector2(30, 300));
        visit.Host.Run(1);
        Assert.Equal(before + 1, Scenes.FindAll<Fruit>().Count());
    }

    [Fact]
    public void A_finger_that_leaves_during_a_pause_leaves_no_fruit_in_the_air()
    {
        using var visit = new MergeVisit(level: 4);
        visit.Tap("PauseButton", "Endless");
        visit.Host.Hold(new Vector2(30, 300));
        visit.Host.Press(Key.Escape);
        visit.Host.Lift();
        visit.Host.Run(0.7f);
        visit.Tap("Continue");
        visit.Host.Tap(new Vector2(200, 300));
        visit.Host.Run(2);
        Assert.True(Assert.Single(Scenes.FindAll<Fruit>()).hasContacted);
    }

    [Fact]
    public void The_endless_jar_ends_when_fruits_stay_over_the_line_and_keeps_its_own_best()
    {
        using var visit = new MergeVisit(level: 4, ("classic_mode_high_score", 20));
        visit.Tap("PauseButton", "Endless");
        var jar = (ClassicMode)GameManager.Instance!.currentMode!;
        Lay(FruitType.Size4, new Vector2(-1, -2));
        Lay(FruitType.Size4, new Vector2(-1, -3));
        visit.Host.Run(1);
        Assert.Equal(40, jar.score);

        // Two of the largest size leave nothing, and are one merge like any other.
        WeeklyMissionStore.WeekStart = null;
        WeeklyMissionStore.KeepWeek([new() { missions = [new() { typeMission = WeeklyMissionEnum.Pomzigs, amount = 9 }, new() { typeMission = WeeklyMissionEnum.Size11, amount = 9 }] }]);
        Lay(FruitType.Size11, new Vector2(0, -1));
        Lay(FruitType.Size11, new Vector2(0, -2));
        visit.Host.Run(1);
        Assert.Equal([1, 1], WeeklyMissionStore.Load()!.Select(static m => m.progress));
        var score = jar.score;

        var high = Lay(FruitType.Size1, jar.deadLine.Position + new Vector2(0, 0.1f));
        high.DisablePhysic();
        high.hasContacted = true;
        visit.Host.Run(2);
        Assert.Equal((EGameState.PAUSE, score), (GameManager.GameState, DataManager.HighScoreClassicMode));
        Assert.Equal("New best!", Scenes.Find<UIADLoseScreen>()!.title.Text);

        visit.Tap("Again");
        visit.Host.Run(1);
        Assert.Equal((EGameState.RUNNING, 0), (GameManager.GameState, ((ClassicMode)GameManager.Instance.currentMode!).score));
        Assert.Empty(Scenes.FindAll<UIADLoseScreen>());

        Fruit Lay(FruitType size, Vector2 place)
        {
            var fruit = MergeBalance.Current.fruits[(int)size].GetObject(new SceneObject("Holder", jar.fruits))!;
            fruit.MoveTo(place);
            fruit.Initialize();
            fruit.EnablePhysic();
            return fruit;
        }
    }
}
