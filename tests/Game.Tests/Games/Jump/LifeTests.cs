using PimbrelJump;

namespace Game.Tests;

public sealed class LifeTests
{
    [Fact]
    public void A_shield_sends_back_only_one_slice()
    {
        using var climb = new Climb();
        climb.Land(2);
        climb.Game.Shield();
        climb.WaitForHit();
        Assert.False(climb.Game.gameOver);
        Assert.False(climb.Game.isShield);
        Assert.False(climb.Game.IsStart);
        Assert.Equal(LevelConfig.EASYREVIVE, climb.Game.CurrentLevel);
        Assert.Equal(0, climb.Game.indexConfiglevelCarpet);
        Assert.Equal(1, DataMissionGet.GetScoreMissionCurrent(EMission.Game_Jump_GetShield));

        var slices = climb.Slices.Count;
        climb.Land();
        Assert.Equal(slices, climb.Slices.Count);
        Assert.True(climb.Game.IsStart);
        climb.WaitForHit();
        Assert.True(climb.Game.gameOver);
    }

    [Fact]
    public void The_player_can_revive_after_the_first_death_but_not_after_the_second()
    {
        using var climb = new Climb();
        climb.Land(3);
        climb.WaitForHit();
        climb.Run(1.85f);
        Assert.False(climb.Game.RevivePopUp.IsActive, "the offer must wait until the hero has stopped crying");
        climb.RunUntil(() => climb.Game.RevivePopUp.IsActive, timeout: 0.15f);
        Assert.Equal(5, Prefs.GetInt("highScore"));
        Assert.Equal(5, climb.Score.score);

        climb.Game.ComeBackGamePlay();
        var slices = SpawnCarpet.Instance!.coutMoveMapNew;
        climb.Run(0.5f);
        climb.Land();
        Assert.Equal(slices, SpawnCarpet.Instance.coutMoveMapNew);
        Assert.Equal(6, climb.Score.score);
        climb.Land(2);
        climb.WaitForHit();
        climb.RunUntil(() => climb.Game.gameOverPopUp.IsActive, timeout: 2);
        Assert.False(climb.Game.RevivePopUp.IsActive);
    }

    [Fact]
    public void A_costume_found_after_a_revive_is_offered_too()
    {
        using var climb = new Climb();
        climb.Game._CheckHaveSkin = true;
        climb.Game.hasRevive = true;
        climb.WaitForHit();
        climb.RunUntil(() => climb.Game.popupSkinGame.IsActive, timeout: 2);
        Assert.False(climb.Game.gameOverPopUp.IsActive);
    }

    [Theory]
    [InlineData(ChallengeMap.Moon, "mapMoonChallengeLevel")]
    [InlineData(ChallengeMap.Stealth, "mapMagicChallenge")]
    public void Landing_on_the_last_slice_of_a_challenge_wins_it_once(ChallengeMap map, string levelKey)
    {
        using var climb = new Climb(start: false);
        climb.Game.currentChallengeMap = map;
        CanvasManager.instance!.canvasChallenge.ClickPlayChallenge();
        climb.Game.startBtn.startGameButton.Clicked!();
        climb.Game.Shield();
        climb.WaitForHit();
        climb.Run(0.7f);
        for (var landing = 1; landing <= climb.Game.countSumCarpetChallenge; landing++)
        {
            Assert.False(climb.Game.gameOverPopUp.IsActive);
            climb.Hop();
            climb.RunUntil(() => !climb.Hero.isMoving);
        }
        climb.Run(8);
        Assert.True(climb.Game.winChallenge);
        Assert.False(climb.Game.gameOver);
        Assert.Equal(1, Prefs.GetInt(levelKey));
        Assert.Equal(8, climb.Slices.Count);
    }
}
