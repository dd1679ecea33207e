using Fazzle;

/// <summary>What a player can see and do in a puzzle level.</summary>
sealed class PuzzleTry
{
    const float Frame = 1 / 60f, LongestTry = 90, LookAhead = 0.35f;

    readonly Trial trial;
    readonly HeadlessHost host;
    readonly int level;

    public PuzzleTry(Trial trial, string name, int level)
    {
        (this.trial, this.level) = (trial, level);
        host = trial.Open(new GameSetup(() =>
        {
            PimbrelGame.Setup.Register();
            Prefs.SetInt(name, level);
        }, name));
        host.Run(0.1f);
        if (Scenes.Find<TapController>() is { } first) first.TapToPlay();
        Game = Scenes.Find<AbsMiniGame>()!;
    }

    public AbsMiniGame Game { get; }
    public Trial Trial => trial;
    public float Seconds { get; private set; }
    public bool IsOver => !Game.Exists() || Game.IsDecided || Seconds > LongestTry;
    public bool IsWon => Prefs.GetInt(Scenes.Find<LevelManagerMiniGame>()!.LevelID) > level;

    public T The<T>() where T : AbsMiniGame => (T)Game;

    public void Step()
    {
        host.Step();
        Seconds += Frame;
    }

    public void Wait(float seconds)
    {
        for (; seconds >= Frame / 2 && !IsOver; seconds -= Frame) Step();
    }

    /// <summary>Presses and lets go within two frames; the press is what counts.</summary>
    public void Tap()
    {
        host.Hold(Vector2.Zero);
        host.Lift();
        Seconds += 2 * Frame;
    }

    public void Press(Vector2 place = default) => host.Hold(place);
    public void Lift() => host.Lift();

    /// <summary>Taps when what he watches passes zero, as well as he can; he lets it pass while it is too fast.</summary>
    public void TapAtZero(Func<float> distance, float fastest = float.MaxValue)
    {
        for (var (before, speed) = (distance(), 0f); !IsOver;)
        {
            Step();
            var (now, speedBefore) = (distance(), speed);
            speed = (now - before) / Frame;
            before = now;
            var left = speed == 0 ? float.MaxValue : -now / speed;
            var isSteady = MathF.Abs(speed - speedBefore) < 0.05f * MathF.Abs(speed);
            if (!isSteady || left is < 0 or > LookAhead || MathF.Abs(speed) > fastest) continue;
            // The picture before him is a frame old, and the touch is heard a frame later.
            Wait(left - 2 * Frame + trial.MissedSeconds());
            Tap();
            return;
        }
    }

    public void WaitForEnd()
    {
        while (!IsOver) Step();
    }

    /// <summary>One beat for the whole try; every try has another.</summary>
    public void TapAtABeat()
    {
        var beat = 0.15f + 1.6f * Dice.Shared.NextSingle();
        while (!IsOver)
        {
            Wait(beat);
            if (!IsOver) Tap();
        }
    }
}
