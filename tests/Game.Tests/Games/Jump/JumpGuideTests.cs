namespace Game.Tests;

public sealed class JumpGuideTests
{
    [Fact]
    public void The_guide_waits_until_an_early_hop_has_ended()
    {
        using var visit = new JumpVisit(("HasTutorial", 1));
        visit.Host.Tap("StartButton");
        Assert.True(visit.Host.RunUntil(static () => PimbrelJump.SpawnCarpet.Instance!.listCarpet.Count > 0, 1));
        visit.Host.Run(0.4f);
        visit.Host.Tap("TapSurface");
        Assert.True(visit.Host.RunUntil(static () => Scenes.FindObject("JumpButton") != null, 5));
        visit.Host.Tap("JumpButton");
        visit.Host.Run(1);
        JumpVisit.FollowGuide(visit.Host);
        Assert.True(PimbrelJump.ScoreController.Instance!.score >= 4);
    }

    [Fact]
    public void An_arrow_shows_a_beginner_from_which_side_the_next_slice_comes()
    {
        using var climb = new Climb();
        var arrows = PimbrelJump.CanvasManager.instance!.JumpWarningGUI;
        for (var slice = 1; slice <= 5; slice++)
        {
            climb.RunUntil(() => climb.Slices.Count == slice);
            Assert.Equal(climb.Slices[^1].isRight, arrows.ArrowR.IsActive);
            Assert.Equal(!climb.Slices[^1].isRight, arrows.ArrowL.IsActive);
            climb.Land();
        }
    }

    [Fact]
    public void The_run_can_be_paused_while_the_guide_waits_for_a_tap()
    {
        using var visit = new JumpVisit(("HasTutorial", 1));
        visit.Host.Tap("StartButton");
        Assert.True(visit.Host.RunUntil(static () => Scenes.FindObject("JumpButton") != null, 5));
        visit.Host.Tap("PauseButton");
        visit.Host.Run(1);
        visit.Host.Tap("Pause/Window/Continue");
        visit.Host.Run(1);
        JumpVisit.FollowGuide(visit.Host);
        Assert.True(PimbrelJump.ScoreController.Instance!.score >= 4);
    }
}
