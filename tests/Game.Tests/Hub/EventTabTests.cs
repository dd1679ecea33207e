namespace Game.Tests.Hub;

public class EventTabTests
{
    [Fact]
    public void An_event_that_is_over_counts_nothing_and_keeps_its_gifts_to_take()
    {
        using var game = new HubGame();
        DataMissionGet.SetScoreMissionCurrent(EMission.Game_Jump_Play, 2);
        game.Host.SkipTime(TimeSpan.FromHours(16));
        game.Tap("TabBar/Buttons/events");
        Assert.Equal("Over", Scenes.FindObject("Clock/Left")!.Get<Label>()!.Text);
        Assert.False(Scenes.Find<EventCard>()!.play.Owner.ActiveSelf);

        var hammers = HubGame.Balances.GetHeart();
        game.Tap("Gift1");
        Assert.Equal(hammers + 2, HubGame.Balances.GetHeart());
        Assert.NotNull(Scenes.FindObject("Hub/TopBar"));
        game.Host.Run(4);
        Assert.Null(Scenes.FindObject("Hub/TopBar"));
    }
}
