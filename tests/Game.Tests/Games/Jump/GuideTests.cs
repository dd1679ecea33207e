public class JumpGuideTests
{
    [Fact]
    public void The_first_runs_guide_teaches_four_hops_and_then_never_comes_back()
    {
        using var visit = new JumpVisit(("HasTutorial", 1));
        visit.Host.Tap("StartButton");
        for (var hop = 0; hop < 4; hop++)
        {
            Assert.True(visit.Host.RunUntil(static () => Scenes.FindObject("JumpButton") != null, 5));
            visit.Host.Run(1);
            visit.Host.Tap("JumpButton");
            visit.Host.Run(0.8f);
            Assert.False(visit.Run.gameOver);
        }
        Assert.False(visit.Run.hasTutorial);
        Assert.Null(Scenes.FindObject("Tutorial"));
        Assert.True(PimbrelJump.ScoreController.Instance!.score >= 4);
    }
}
