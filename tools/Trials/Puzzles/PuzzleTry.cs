using Fazzle;

/// <summary>What a player can see and do in a puzzle level.</summary>
sealed class PuzzleTry
{
    const float Frame = 1 / 60f, SecondsToMeet = 0.5f, LongestTry = 90, LongestLook = 6, LookAhead = 0.35f;

    readonly Trial trial;
    readonly string name;
    readonly int level;
    readonly bool isVisit, isByVoice;
    HeadlessHost host = null!;

    public PuzzleTry(Trial trial, string name, int level, bool isByVoice = false)
    {
        (this.trial, this.name, this.level, this.isByVoice) = (trial, name, level, isByVoice);
        Begin();
    }

    /// <summary>The level that stands before a player who came from the hub.</summary>
    public PuzzleTry(Trial trial, HeadlessHost host)
    {
        (this.trial, this.host, isVisit) = (trial, host, true);
        (name, level) = (Manager.LevelID, Manager.currentLevel);
        Meet();
    }

    static LevelManagerMiniGame Manager => Scenes.Find<LevelManagerMiniGame>()!;
    static AbsMiniGame Present => Manager.currentMiniGame!.Get<AbsMiniGame>()!;

    /// <summary>Begins the level anew; what a player saw before, he knows.</summary>
    public void Begin()
    {
        Seconds = 0;
        if (isVisit) Manager.PlayAgainByHeart();
        else Open();
        Meet();
    }

    void Open()
    {
        host = trial.Open(new GameSetup(() =>
        {
            PimbrelGame.Setup.Register();
            Prefs.SetInt(name, level);
        }, name));
        if (isByVoice) Voice = new Voice();
    }

    /// <summary>
    /// No level hears his touch in its first moment. One that waits for his first tap he looks at for a while;
    /// what moves already may be anywhere then.
    /// </summary>
    void Meet()
    {
        host.Run(SecondsToMeet);
        if (Scenes.Find<TapController>() is { } first)
        {
            host.Run(LongestLook * trial.Chance.NextSingle());
            first.TapToPlay();
        }
        Game = Present;
        if (Game is not VoiceGame { isStart: false, IsDecided: false } game) return;
        if (Voice == null) game.modeUI.OnTapClicked();
        else TryAgainByVoice(game);
    }

    /// <summary>The first attempt goes by while the room is measured.</summary>
    void TryAgainByVoice(VoiceGame game)
    {
        const float longestMeasuring = 6;
        game.modeUI.OnVoiceClicked();
        host.RunUntil(() => game.isStart, longestMeasuring);
        Manager.PlayAgainByHeart();
        host.Run(0.1f);
        Game = Present;
    }

    public AbsMiniGame Game { get; private set; } = null!;
    public Trial Trial => trial;

    /// <summary>What he plays with in place of a finger.</summary>
    public Voice? Voice { get; private set; }

    public float Seconds { get; private set; }
    public bool IsOver => !Game.Exists() || Game.IsDecided || Seconds > LongestTry;
    public bool IsWon => Prefs.GetInt(Manager.LevelID) > level;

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
    public void Tap(SceneObject? thing = null)
    {
        host.Hold(thing == null ? Vector2.Zero : Canvas.FromScreen(Camera.Main!.ToScreen(thing.Position)));
        host.Lift();
        Seconds += 2 * Frame;
    }

    public void Press(Vector2 place = default)
    {
        if (Voice == null) host.Hold(place);
        else Raise(Voice, true);
        Seconds += Frame;
    }

    public void Lift()
    {
        if (Voice == null) host.Lift();
        else Raise(Voice, false);
        Seconds += Frame;
    }

    void Raise(Voice voice, bool isRaised)
    {
        voice.IsRaised = isRaised;
        host.Step();
    }

    /// <summary>Taps when what he watches passes zero, as well as he can; he lets it pass while it is too fast.</summary>
    public void TapAtZero(Func<float> distance, float fastest = float.MaxValue)
    {
        // Some things move only with the steps of the physics, so he looks at a few frames together.
        const int looked = 6;
        var seen = new Queue<float>([distance()]);
        for (var speed = 0f; !IsOver;)
        {
            Step();
            var (now, speedBefore) = (distance(), speed);
            seen.Enqueue(now);
            if (seen.Count <= looked) continue;
            speed = (now - seen.Dequeue()) / (looked * Frame);
            var left = speed == 0 ? float.MaxValue : -now / speed;
            var isSteady = MathF.Abs(speed - speedBefore) < 0.05f * MathF.Abs(speed);
            if (!isSteady || left is < 0 or > LookAhead || MathF.Abs(speed) > fastest) continue;
            // The picture before him is a frame old, and the touch is heard a frame later.
            Wait(left - 2 * Frame + trial.MissedSeconds());
            Tap();
            return;
        }
    }

    /// <summary>Taps as fast as he can, four to five times a second.</summary>
    public void TapFast()
    {
        var pause = 0.14f + trial.Player.SecondsOff;
        while (!IsOver)
        {
            Wait(pause + 0.2f * MathF.Abs(trial.MissedSeconds()));
            Tap();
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
