using duzero.sdk;

namespace Game.Tests;

public sealed class ScoreTests
{
    /// <summary>A previous best of less than 2 points gets no tape.</summary>
    [Theory]
    [InlineData(20, 0, false, false)]
    [InlineData(21, 0, true, false)]
    [InlineData(11, 10, false, true)]
    [InlineData(10, 10, false, false)]
    [InlineData(9, 1, false, false)]
    public void The_gift_appears_above_20_points_and_the_tape_above_the_previous_best(int score, int best, bool gift, bool line)
    {
        using var climb = new Climb(before: () => Prefs.SetInt("highScore", best));
        climb.Score.currentPointToAdd = score;
        climb.Score.AddScore();
        Assert.Equal(gift, climb.Score.gift.Owner.IsActive);
        Assert.Equal(line, climb.Score.bestNewScore.bestScore.IsActive);
    }

    [Fact]
    public void Breaking_the_tape_earns_a_crown_for_the_rest_of_the_run()
    {
        using var climb = new Climb(before: static () => Prefs.SetInt("highScore", 2));
        var crown = climb.Score.bestNewScore.crown.objectCrownImg;
        climb.Land(5);
        Assert.False(crown.IsActive);
        climb.Land(4);
        Assert.True(crown.IsActive);
        climb.Game.PlayAgain();
        Assert.False(crown.IsActive);
    }

    [Theory]
    [InlineData(1, "Best: 4 – only 3 to go!")]
    [InlineData(4, "Best: 4")]
    [InlineData(5, "New best!")]
    public void The_result_compares_the_score_with_the_best(int score, string line)
    {
        using var climb = new Climb(before: static () => Prefs.SetInt("highScore", 4));
        climb.Score.score = score;
        climb.Game.panelGameOverBonus.result.Show();
        Assert.Equal(line, climb.Game.panelGameOverBonus.result.line.Text);
    }

    /// <summary>The milestones are 20, 50, 150 and 200 points.</summary>
    [Theory]
    [InlineData(0, 20, 1)]
    [InlineData(0, 21, 0)]
    [InlineData(1, 20, 1)]
    [InlineData(1, 50, 2)]
    public void A_milestone_is_reported_once_and_only_if_the_score_hits_it_exactly(int reportedBefore, int score, int reported)
    {
        using var climb = new Climb();
        PlayerPrefsUtil.LogScoreTapjoy = reportedBefore;
        climb.Score.currentPointToAdd = score;
        climb.Score.AddScore();
        Assert.Equal(reported, PlayerPrefsUtil.LogScoreTapjoy);
        Assert.Equal(score, PlayerPrefsUtil.AccumulatePoint);
    }

    [Fact]
    public void A_collected_gift_pays_one_hammer_and_the_next_one_follows()
    {
        using var climb = new Climb();
        climb.Score.Git();
        var gift = climb.Score.gift.Owner;
        gift.LocalPosition = climb.Hero.Owner.LocalPosition + new Vector2(0, 0.9f);
        climb.Run(0.1f);
        climb.Hero.ClickToJump();
        climb.RunUntil(() => climb.Score.countBonusHander == 1, timeout: 0.5f);
        climb.Run(0.5f);
        Assert.False(gift.IsActive);
        Assert.Equal(1, climb.Score.countBonusHander);
        climb.RunUntil(() => gift.IsActive, timeout: 1);
    }

    /// <summary>During a flight, the gift would appear so high up that the score covers it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_gift_waits_for_the_end_of_a_flight(bool isFirst)
    {
        using var climb = new Climb();
        climb.Land();
        climb.Score.score = 15;
        climb.Score.gitOne = !isFirst;
        climb.Game.Booster();
        climb.Run(0.5f);
        if (!isFirst) climb.Score.gift._giftController!();
        climb.RunUntil(() => !climb.Hero._userBooter);
        Assert.False(climb.Score.gift.Owner.IsActive);
        climb.Land(2);
        Assert.InRange(climb.Score.gift.Owner.Position.Y - Camera.Main!.Owner.Position.Y, 1, 3);
    }

    [Fact]
    public void Reaching_the_chapters_goal_pauses_the_run_to_show_the_prize()
    {
        using var climb = new Climb(before: static () =>
            new SceneObject("Goal").Add(new Pimbrel.DataBuildManager { jumpHeight = 3 }).Owner.KeepAcrossScenes());
        var goal = Pimbrel.DataBuildManager.Instance!;
        Assert.Equal("3", climb.Game.targetScore.Text);
        climb.Land();
        Assert.Equal(1, Time.Scale);
        climb.Hop();
        climb.RunUntil(() => Time.Scale == 0);
        Assert.True(goal.Is);
        Assert.True(climb.Score.uINewItem.Owner.IsActive);
        Assert.Equal(3, climb.Score.score);
        climb.Score.uINewItem.close();
        climb.Land();
        Assert.Equal(1, Time.Scale);
    }
}
