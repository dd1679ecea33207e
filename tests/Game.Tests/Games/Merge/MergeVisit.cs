using duzero.sdk;
using Merge;

namespace Game.Tests;

/// <summary>A visit to the merge game without the hub, with scripted ads; starts once the goals have flown into place.</summary>
sealed class MergeVisit : IDisposable
{
    readonly AdWorld world;

    public MergeVisit(int level = 1, params (string Key, int Value)[] settings)
    {
        world = new AdWorld([("game_res_lv_adventure", level), .. settings]);
        world.Main.Ready.Add("gift");
        world.Main.Answers["gift"] = JumpVisit.Rewarded;
        SoundObjects.Build();
        TutorialOverlayLayout.Build();
        MergeTemplate.Register();
        Templates.Create(MergeTemplate.Path);
        Host.Run(5);
    }

    public HeadlessHost Host => world.Host;
    public AdventureMode Mode => (AdventureMode)GameManager.Instance!.currentMode!;
    public UILevelModeScreen Screen => UIManager.Instance!.GetScreen<UILevelModeScreen>();

    /// <summary>Wins the level as if the last goal had just been reached.</summary>
    public void Win()
    {
        foreach (var goal in Mode.levelData!.missionRequires) goal.requireAmount = 0;
        Mode.IfMissionComplete();
        Host.Run(0.3f);
    }

    /// <summary>Gives the level a time limit that has just been reached.</summary>
    public void RunOutOfTime()
    {
        Mode.timeLimit = true;
        Mode.levelTimer = 0;
        Mode.isStarted = true;
    }

    /// <summary>Ends the level as a full jar does, so that a continue is offered.</summary>
    public void FillJar()
    {
        Mode.hitGameoverLine = true;
        Mode.OnLose();
    }

    /// <summary>Loses the level as a full jar does once the only continue has been used.</summary>
    public void Lose()
    {
        Mode.revived = true;
        FillJar();
    }

    /// <summary>Replaces the level's goals with a number of fruits of one size.</summary>
    public void SetGoal(FruitType fruit, int amount = 1) =>
        Mode.levelData!.missionRequires = [new() { itemID = (int)fruit + 1, requireAmount = amount }];

    /// <summary>Flies a fruit to the goals, as if a merge had just made it.</summary>
    public void FlyToGoal(FruitType fruit) => Mode.CheckFruitMission((int)fruit + 1, ItemType.Fruit, 1, Vector2.Zero);

    /// <summary>Makes one more video available, which reports these states.</summary>
    public void AnswerAds(params (float, AD_State)[] answers)
    {
        world.Main.Ready.Add("gift");
        world.Main.Answers["gift"] = answers;
    }

    /// <summary>Makes videos unavailable.</summary>
    public void EndAds() => world.Main.Ready.Clear();

    public void Tap(params string[] names)
    {
        foreach (var name in names)
        {
            Host.Tap(name);
            Host.Run(0.7f);
        }
    }

    /// <summary>Takes everything out of the jar.</summary>
    public MergeVisit WithEmptyJar()
    {
        foreach (var fruit in Mode.ListFruit) Mode.RemoveFruit(fruit);
        foreach (var item in Mode.itemContainer.Children.Where(item => item != Mode.currentFruitObject?.Owner).ToArray()) item.Destroy();
        Host.Step();
        return this;
    }

    /// <summary>Lays fruits side by side on the floor.</summary>
    public void Lay(params FruitType[] fruits)
    {
        for (var i = 0; i < fruits.Length; i++)
        {
            Mode.SpawnFruit(fruits[i], new Vector2(i * 1.1f - 2, -3), enablePhysic: true, animationSpawn: false, addList: true)
                .isDropped = true;
        }
        Host.Run(0.5f);
    }

    public void Dispose() => world.Dispose();
}
