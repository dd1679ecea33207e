/// <summary>Lets an average player try a level until its goal takes as long, and its limit lets him win as often, as planned.</summary>
sealed class Tuner(Plan wanted, int seed)
{
    const int FewTries = 7, Tries = 64, MostTurns = 7;
    const float TooLong = 1.35f, TooShort = 0.7f;

    static readonly Player player = Array.Find(Player.All, static p => p.Name == "average")!;

    Plan plan = wanted;
    int load = Math.Clamp(wanted.Level / 6, 0, 9);

    /// <summary>Gives the finished level and the share of the tries that won it.</summary>
    public (LevelData Data, float Share) Tune()
    {
        FindLoad();
        for (; ; load--)
        {
            var data = Make(0);
            var tries = plan.Limit == Limit.Crowd ? [] : Try(data, plan.Limit == Limit.None ? Tries / 4 : Tries);
            var done = plan.Limit switch
            {
                Limit.Crowd => FindCrowd(),
                Limit.None => (data, ShareOf(tries)),
                _ => SetLimit(data, tries, plan.Limit),
            };
            if (done.Item2 >= plan.Share - 0.12f || load == 0 && plan.Things.Length < 2) return done;
            if (load > 0) continue;
            // Things that don't go together at any load.
            plan = plan with { Things = plan.Things[..^1] };
            FindLoad();
            load++;
        }
    }

    /// <summary>Keeps a level as it is but for its limit, and for fruits that would merge by themselves.</summary>
    public (LevelData Data, float Share) MeasureAnew(LevelData data)
    {
        data.Settle(NewTry);
        if (!data.IsLimited()) return (data, ShareOf(Try(data, Tries / 4)));
        var limit = data.timeCount ? Limit.Time : Limit.Drops;
        (data.timeCount, data.timeRemaining, data.hasMoveCount, data.moveAmount) = (false, 0, false, 0);
        return SetLimit(data, Try(data, Tries), limit);
    }

    void FindLoad()
    {
        var lastStep = 0;
        for (var turn = 0; turn < MostTurns; turn++)
        {
            // What a good try takes, so that bad luck doesn't make a level short.
            var seconds = Try(Make(0), FewTries).Select(static t => t.IsWon ? t.Seconds : 400).Order().ElementAt(FewTries / 3);
            var step = seconds > TooLong * plan.Seconds ? -1 : seconds < TooShort * plan.Seconds ? 1 : 0;
            if (step == 0 || step == -lastStep || load + step < 0 || load + step >= LevelMaker.Ladder.Length) return;
            load += step;
            lastStep = step;
        }
    }

    /// <summary>The limit at which the planned share of these tries would have won, as nearly as can be.</summary>
    (LevelData, float) SetLimit(LevelData data, List<JarTry> tries, Limit limit)
    {
        List<int> needed = [.. tries.Where(static t => t.IsWon).Select(t => limit == Limit.Time ? (int)MathF.Ceiling(t.Seconds - JarTry.LastFlight) : t.NeededDrops)];
        if (needed.Count == 0) return (data, 0);
        var chosen = needed.MinBy(value => MathF.Abs(ShareWithin(value) - plan.Share));
        if (limit == Limit.Time) (data.timeCount, data.timeRemaining) = (true, chosen);
        else (data.hasMoveCount, data.moveAmount) = (true, chosen);
        return (data, ShareWithin(chosen));

        float ShareWithin(int value) => (float)needed.Count(one => one <= value) / tries.Count;
    }

    /// <summary>A jar so full that the planned share is lost; where that can't be had, the drops are counted as well.</summary>
    (LevelData, float) FindCrowd()
    {
        var (best, distance, share) = ((LevelData?)null, float.MaxValue, 0f);
        for (var crowd = 12; crowd <= 52; crowd += 8)
        {
            var data = Make(crowd);
            var found = ShareOf(Try(data, Tries / 3));
            if (MathF.Abs(found - plan.Share) < distance) (best, distance, share) = (data, MathF.Abs(found - plan.Share), found);
            if (found < plan.Share - 0.05f) break;
        }
        return share < plan.Share + 0.08f ? (best!, share) : SetLimit(best!, Try(best!, Tries), Limit.Drops);
    }

    /// <summary>A layout in which nothing merges before the player has done anything.</summary>
    LevelData Make(int crowd)
    {
        const int mostTurns = 5;
        for (var turn = 1; ; turn++)
        {
            var data = new LevelMaker(plan, load, crowd).Make();
            if (turn == mostTurns || data.fruits!.Count == 0 || data.Settle(NewTry)) return data;
        }
    }

    Trial NewTry(int number) => new(player, $"{plan.Level}", number, seed, null);

    static float ShareOf(List<JarTry> tries) => (float)tries.Count(static t => t.IsWon) / tries.Count;

    List<JarTry> Try(LevelData data, int count)
    {
        LevelFiles.Write(data);
        List<JarTry> tries = [];
        for (var number = 1; number <= count; number++)
        {
            using var trial = NewTry(number);
            tries.Add(JarTry.Play(trial));
        }
        return tries;
    }
}
