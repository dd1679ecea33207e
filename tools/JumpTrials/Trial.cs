using PimbrelJump;
using Game = PimbrelJump.GameManager;
using Hero = PimbrelJump.PimbrelMain;

/// <summary>One life of a scripted player in the real game, without a window.</summary>
sealed class Trial
{
    const float LongestLife = 600;
    const string SceneName = "Trial";

    static readonly GameSetup setup = new(() =>
    {
        PimbrelGame.Setup.Register();
        Prefs.SetInt("HasTutorial", 0);
        Scenes.Register(SceneName, static () => Templates.Create("MiniGame/MiniGame2"));
    }, SceneName);

    public float Seconds { get; private set; }
    public int Score { get; private set; }
    public int Slices { get; private set; }

    /// <summary>It ended by a contact that counts as a landing.</summary>
    public bool IsUnfair { get; private set; }

    public bool IsWon { get; private set; }

    /// <summary>Plays a normal run, or a challenge when one is given.</summary>
    public static Trial Of(Player player, float frameLength, ChallengeMap? challenge)
    {
        using var host = new HeadlessHost(setup);
        host.Step();
        if (challenge is { } map)
        {
            Game.Instance!.currentChallengeMap = map;
            CanvasManager.instance!.canvasChallenge.ClickPlayChallenge();
        }
        var trial = new Trial();
        trial.Play(host, player, frameLength);
        return trial;
    }

    void Play(HeadlessHost host, Player player, float frameLength)
    {
        var (game, hero, maker) = (Game.Instance!, Hero.Instance!, SpawnCarpet.Instance!);
        game.startBtn.startGameButton.Clicked!();
        PimbrelCarpet? seen = null;
        var (number, tap) = (-1, 0f);
        for (; !game.gameOver && !game.winChallenge && Seconds < LongestLife; Seconds += frameLength)
        {
            if (maker.listCarpet.Count > 0 && maker.listCarpet[^1] is var newest && newest.number != number)
            {
                (seen, number) = (newest, newest.number);
                tap = player.NextTap(SecondsToClear(hero), (Camera.Main!.ViewSize.X - Hero.Size.X) / 2 / SpeedOf(newest));
            }
            if (seen is { islife: true, isUpperFadeCarpet: false } && SecondsToHero(seen) <= tap) hero.ClickToJump();
            host.Step(frameLength);
        }
        (Score, Slices) = (ScoreController.Instance!.score, maker.coutMoveMapNew);
        IsWon = game.winChallenge;
        IsUnfair = game.gameOver && AngleOver(seen!, hero) <= game.angleCollisonEnterThreshHole;
    }

    static float SpeedOf(PimbrelCarpet slice) => MathF.Abs(slice.startPosition.X) / slice.moveTime;

    static float SecondsToHero(PimbrelCarpet slice) =>
        (MathF.Abs(slice.Owner.LocalPosition.X) - (PimbrelCarpet.Size.X + Hero.Size.X) / 2) / SpeedOf(slice);

    static float SecondsToClear(Hero hero)
    {
        var (speed, gravity) = (hero.velocity, -Hero.HopGravity * hero.gravityScale);
        return (speed - MathF.Sqrt(speed * speed - 2 * gravity * PimbrelCarpet.CarpetHeight)) / gravity;
    }

    static float AngleOver(PimbrelCarpet slice, Hero hero)
    {
        var way = hero.Owner.Position - slice.landingMark.Position;
        return MathF.Atan2(MathF.Abs(way.X), way.Y) * (180 / MathF.PI);
    }
}
