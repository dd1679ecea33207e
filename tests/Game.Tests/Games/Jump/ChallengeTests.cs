using PimbrelJump;

public class JumpChallengeTests
{
    const string MoonLevel = "mapMoonChallengeLevel", StealthLevel = "mapMagicChallenge";

    public static TheoryData<ChallengeMap, int> All
    {
        get
        {
            var all = new TheoryData<ChallengeMap, int>();
            for (var level = 0; level < 5; level++)
            {
                all.Add(ChallengeMap.Moon, level);
                all.Add(ChallengeMap.Stealth, level);
            }
            return all;
        }
    }

    [Theory]
    [MemberData(nameof(All))]
    public void Every_challenge_can_be_won_and_leads_to_the_next(ChallengeMap map, int level)
    {
        var key = map == ChallengeMap.Moon ? MoonLevel : StealthLevel;
        using var visit = new JumpVisit((key, level), ("heart", 2));
        visit.Run.currentChallengeMap = map;
        visit.Run.hammerRewardCountChallenge = visit.Run._levelConfigCarpet.GetHammerReward();
        CanvasManager.instance!.CanvasChallenge.Initial();
        visit.Host.Run(0.5f);
        visit.Host.Tap("PlayChallenge");
        visit.Host.Run(0.2f);
        visit.Host.Tap("StartButton");
        JumpVisit.Hop(visit.Host, 100);

        Assert.True(visit.Run.winChallenge);
        Assert.Equal(Math.Min(level + 1, 4), Prefs.GetInt(key));
        visit.Host.Run(0.5f);
        visit.Host.Tap("GameOver/Window/Claim");
        Assert.Equal(2 + 2 + level, visit.Balances.Hammers);
    }

    [Fact]
    public void A_due_challenge_is_offered_once_with_its_demonstration_and_can_be_declined()
    {
        using var visit = new JumpVisit(("CountMapChallenge", 3));
        Assert.Equal(0, Prefs.GetInt("CountMapChallenge"));
        var map = visit.Run.currentChallengeMap;
        Assert.Equal(map == ChallengeMap.Stealth ? "0,1" : "1,0", Prefs.GetString("ArrCheck"));
        visit.Host.Run(0.5f);
        visit.Host.Tap("Challenge/Window/NoThanks");
        visit.Host.Run(0.5f);
        visit.Host.Tap("StartButton");
        JumpVisit.Hop(visit.Host, 3);
        Assert.False(visit.Run.mapChallenge);
        Assert.True(ScoreController.Instance!.score >= 3);
    }
}
