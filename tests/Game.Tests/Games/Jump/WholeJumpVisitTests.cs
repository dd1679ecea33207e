using System.Text.Json;
using Simulator;

namespace Game.Tests;

public sealed class WholeJumpVisitTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("pimbrel-visit-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_visit_from_the_home_tab_and_back_keeps_everything_the_player_earned()
    {
        File.WriteAllText(Path.Combine(folder, "simulator.json"), """
            { "ads": { "rules": [{ "kind": "rewarded*", "closeMs": 3100 }, { "kind": "banner*" }, { "load": "NoFill" }] } }
            """);
        using (var host = new HeadlessHost(Simulation.Setup, folder))
        {
            Assert.True(host.RunUntil(static () => Scenes.FindObject("HomeUI/Play") != null, 12));
            host.Run(2);
            Prefs.SetInt("teckit", 1);
            var hammers = PimbrelMain.Manager.Instance.GetHeart();
            host.Tap("Play");
            Assert.True(host.RunUntil(static () => Scenes.FindObject("StartButton") != null, 8));
            host.Run(1);
            var kitchen = PimbrelJump.CameraFollowController.Instance!.decorations[0];
            Assert.True(kitchen.IsActive);

            host.Tap("StartButton");
            JumpVisit.FollowGuide(host);
            host.Tap("Booster-shield");
            Assert.True(host.RunUntil(static () => !PimbrelJump.GameManager.Instance!.isShield, 10));

            JumpVisit.Die(host);
            host.Tap("ReviveTicket");
            host.Run(0.5f);
            PimbrelJump.GameManager.Instance!.MoveNewMap();
            host.Run(1.5f);
            Assert.False(kitchen.IsActive);

            var score = PimbrelJump.ScoreController.Instance!.score;
            JumpVisit.Die(host);
            host.Tap("ClaimDouble");
            Assert.True(host.RunUntil(static () => Scenes.FindObject("HomeUI/Play") != null, 10));
            host.Run(0.5f);

            Assert.Null(PimbrelJump.GameManager.Instance);
            Assert.Equal(Physics.NormalGravity, Physics.Gravity);
            Assert.Equal(hammers + 1, PimbrelMain.Manager.Instance.GetHeart());
            Assert.Equal(0, PimbrelMain.Manager.Instance.GetTicket());
            Assert.Equal(score, Prefs.GetInt("highScore"));
            Assert.Equal(score, DataMissionGet.GetScoreMissionCurrent(EMission.Game_Jump_Score));
            Assert.Equal(1, DataMissionGet.GetScoreMissionCurrent(EMission.Game_Jump_Play));
            Assert.Equal(1, DataMissionGet.GetScoreMissionCurrent(EMission.Game_Jump_GetShield));
            Assert.Equal(0, DataMissionGet.GetScoreMissionCurrent(EMission.Game_Jump_FlyWithPelican));
            host.Close();
        }
        using var boosters = JsonDocument.Parse(File.ReadAllText(Path.Combine(folder, "test.json")));
        var items = boosters.RootElement.EnumerateArray().First(static game => game.GetProperty("id").GetInt32() == 1).GetProperty("items");
        Assert.Equal([1, 0], items.EnumerateArray().Select(static item => item.GetProperty("quantity").GetInt32()));
    }
}
