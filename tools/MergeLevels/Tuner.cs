/// <summary>Adjusts a level until the average scripted player takes as long, and wins as often, as planned.</summary>
sealed class Tuner(Plan initialPlan, int seed)
{
    const int FewTries = 7, Tries = 64, MaxSteps = 7;
    const float TooLong = 1.35f, TooShort = 0.7f;

    static readonly Player player = Array.Find(Player.All, static p => p.Name == "average")!;

    Plan plan = initialPlan;

    /// <summary>Size of the main goal, as an index into <see cref="LevelMaker.GoalsByLoad"/>.</summary>
    int load = Math.Clamp(initialPlan.Level / 6, 0, 9);

    /// <summary>Returns the finished level and the fraction of tries that won it.</summary>
    public (LevelData Data, float WinRate) Tune()
    {
        FindLoad();
        while (true)
        {
            var (data, winRate) = MakeWithLimit();
            if (winRate >= plan.WinRate - 0.12f || (load == 0 && plan.Elements.Length < 2)) return (data, winRate);
            if (load > 0)
            {
                load--;
            }
            else
            {
                // These elements don't work together at any load: drop one and start again.
                plan = plan with { Elements = plan.Elements[..^1] };
                FindLoad();
            }
        }
    }

    /// <summary>Tunes the limit of an existing level again. Its layout changes only where fruits would merge by themselves.</summary>
    public (LevelData Data, float WinRate) Retune(LevelData data)
    {
        data.Settle(NewTrial);
        if (!data.IsLimited()) return (data, WinRateOf(Try(data, Tries / 4)));
        var limit = data.timeCount ? Limit.Time : Limit.Drops;
        data.timeCount = false;
        data.timeRemaining = 0;
        data.hasMoveCount = false;
        data.moveAmount = 0;
        return SetLimit(data, Try(data, Tries), limit);
    }

    (LevelData Data, float WinRate) MakeWithLimit()
    {
        if (plan.Limit == Limit.Crowd) return FindCrowd();
        var data = Make(0);
        return plan.Limit == Limit.None
            ? (data, WinRateOf(Try(data, Tries / 4)))
            : SetLimit(data, Try(data, Tries), plan.Limit);
    }

    /// <summary>Adjusts the load until a try takes about as long as planned.</summary>
    void FindLoad()
    {
        const int secondsIfLost = 400;
        var lastStep = 0;
        for (var attempt = 0; attempt < MaxSteps; attempt++)
        {
            // Judge by one of the faster tries, so that bad luck doesn't make the goal smaller.
            var seconds = Try(Make(0), FewTries).Select(static t => t.IsWon ? t.Seconds : secondsIfLost).Order().ElementAt(FewTries / 3);
            var step = 0;
            if (seconds > TooLong * plan.Seconds) step = -1;
            if (seconds < TooShort * plan.Seconds) step = 1;
            if (step == 0 || step == -lastStep || load + step < 0 || load + step >= LevelMaker.GoalsByLoad.Length) return;
            load += step;
            lastStep = step;
        }
    }

    /// <summary>Sets the limit under which the fraction of these tries that would have won is closest to the plan.</summary>
    (LevelData Data, float WinRate) SetLimit(LevelData data, List<JarTry> tries, Limit limit)
    {
        var needed = tries.FindAll(static t => t.IsWon).ConvertAll(Needed);
        if (needed.Count == 0) return (data, 0);

        var chosen = needed.MinBy(value => MathF.Abs(WinRateWithin(value) - plan.WinRate));
        if (limit == Limit.Time)
        {
            data.timeCount = true;
            data.timeRemaining = chosen;
        }
        else
        {
            data.hasMoveCount = true;
            data.moveAmount = chosen;
        }
        return (data, WinRateWithin(chosen));

        int Needed(JarTry won) =>
            limit == Limit.Time ? (int)MathF.Ceiling(won.Seconds - JarTry.LastFlightSeconds) : won.NeededDrops;

        float WinRateWithin(int value) => (float)needed.Count(n => n <= value) / tries.Count;
    }

    /// <summary>
    /// Finds how full the jar must be for the planned fraction of wins. If the level is still too easy, its drops are limited as well.
    /// </summary>
    (LevelData Data, float WinRate) FindCrowd()
    {
        LevelData? best = null;
        var distance = float.MaxValue;
        var winRate = 0f;
        for (var crowd = 12; crowd <= 52; crowd += 8)
        {
            var data = Make(crowd);
            var measured = WinRateOf(Try(data, Tries / 3));
            if (MathF.Abs(measured - plan.WinRate) < distance)
            {
                best = data;
                distance = MathF.Abs(measured - plan.WinRate);
                winRate = measured;
            }
            if (measured < plan.WinRate - 0.05f) break;
        }
        return winRate < plan.WinRate + 0.08f ? (best!, winRate) : SetLimit(best!, Try(best!, Tries), Limit.Drops);
    }

    /// <summary>Makes a layout, retrying a few times if fruits would merge before the player's first move.</summary>
    LevelData Make(int crowd)
    {
        const int maxAttempts = 5;
        for (var attempt = 1; ; attempt++)
        {
            var data = new LevelMaker(plan, load, crowd).Make();
            if (attempt == maxAttempts || data.fruits!.Count == 0 || data.Settle(NewTrial)) return data;
        }
    }

    Trial NewTrial(int number) => new(player, $"{plan.Level}", number, seed, null);

    static float WinRateOf(List<JarTry> tries) => (float)tries.Count(static t => t.IsWon) / tries.Count;

    List<JarTry> Try(LevelData data, int count)
    {
        LevelFiles.Write(data);
        List<JarTry> tries = [];
        for (var number = 1; number <= count; number++)
        {
            using var trial = NewTrial(number);
            tries.Add(JarTry.Play(trial));
        }
        return tries;
    }
}
