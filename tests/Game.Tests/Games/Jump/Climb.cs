using PimbrelJump;

namespace Game.Tests;

/// <summary>The jump game on its own, with the start button pressed, and a player who hops on cue.</summary>
public sealed class Climb : IDisposable
{
    readonly float frameLength;

    public Climb(float frameLength = 1 / 60f, Action? before = null, bool start = true)
    {
        this.frameLength = frameLength;
        Host = new HeadlessHost(new GameSetup(() =>
        {
            PimbrelGame.Setup.Register();
            Prefs.SetInt(JumpVisit.FinishedRuns, 1);
            before?.Invoke();
            Scenes.Register("Visit", () => Templates.Create("MiniGame/MiniGame2"));
        }, "Visit"));
        Run(0.5f);
        if (start) Game.startBtn.startGameButton.Clicked!();
    }

    public HeadlessHost Host { get; }
    public PimbrelJump.GameManager Game => PimbrelJump.GameManager.Instance!;
    public PimbrelJump.PimbrelMain Hero => PimbrelJump.PimbrelMain.Instance!;
    public ScoreController Score => ScoreController.Instance!;
    public List<PimbrelCarpet> Slices => SpawnCarpet.Instance!.listCarpet;

    /// <summary>Height of the hero's feet.</summary>
    public float FeetHeight => Hero.Owner.Position.Y - PimbrelJump.PimbrelMain.Size.Y / 2;

    public void Run(float seconds)
    {
        for (var remaining = seconds; remaining > frameLength / 2; remaining -= frameLength) Host.Step(frameLength);
    }

    public void RunUntil(Func<bool> condition, float timeout = 20)
    {
        for (var remaining = timeout; !condition(); remaining -= frameLength)
        {
            Assert.True(remaining > 0, "timed out");
            Host.Step(frameLength);
        }
    }

    /// <summary>Waits for the next slice and hops as late as is safe, which lands the hero on its centre.</summary>
    public void Hop()
    {
        RunUntil(Game.IsTimeToHop);
        Hero.ClickToJump();
    }

    public void Land(int times = 1)
    {
        for (var landing = 0; landing < times; landing++)
        {
            Hop();
            RunUntil(() => !Hero.isMoving);
        }
    }

    /// <summary>Hops, and stops the next slice off-centre while the hero is above it.</summary>
    public void LandOffCenter(float offset)
    {
        Hop();
        Run(0.3f);
        var slice = Slices[^1];
        Tweens.Kill(slice.Owner);
        slice.Owner.LocalPosition = slice.Owner.LocalPosition with { X = offset };
        RunUntil(() => !slice.isMoving);
    }

    /// <summary>Stands still until a slice hits the hero.</summary>
    public void WaitForHit()
    {
        Game.StopWaiting();
        RunUntil(() => Slices.Count > 0 && HasHitHero(Slices[^1]));

        bool HasHitHero(PimbrelCarpet slice) => !slice.isMoving && slice.isTouched && slice.Owner != Game.oldCarpet;
    }

    public void Dispose() => Host.Dispose();
}
