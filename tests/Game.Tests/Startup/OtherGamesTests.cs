using Simulator;
using Startup;

namespace Game.Tests;

public sealed class OtherGamesTests
{
    [Theory]
    [InlineData("Cake", "", "name:Cake,icon:https://a.b/i.png,gid:g,play:1,stic:0,ads:x%2Cy")]
    [InlineData("One, two; \\three", "market://x", null)]
    public void A_game_is_saved_and_restored_as_one_line(string name, string link, string? expected)
    {
        var game = new MoreGameOb
        {
            gameName = name,
            icon = "https://a.b/i.png",
            gameId = "g",
            playOnClient = 1,
            playAbleAds = "x%2Cy",
            linkStore = link,
        };
        if (expected != null) Assert.Equal(expected, game.ToString());
        Assert.DoesNotContain(';', game.ToString());
        var read = new MoreGameOb();
        Assert.True(read.fromString(game.ToString()));
        Assert.Equivalent(game, read, strict: true);
    }

    [Theory]
    [InlineData("")]
    [InlineData("a,b,c,d,e")]
    [InlineData("name:only,icon:three,gid:parts")]
    [InlineData("name:a,icon:b,gid:c,play:x,stic:0,ads:")]
    public void Invalid_lines_are_refused(string text) => Assert.False(new MoreGameOb().fromString(text));

    [Fact]
    public void Notifications_are_handed_to_the_phone_once()
    {
        using var host = new HeadlessHost(Simulation.Setup);
        DataFolder.WriteText("simulator.json", """{ "ads": { "rules": [{ "load": "NoFill" }] } }""");
        host.Run(9);
        Assert.Equal(0, Calls());
        Assert.True(host.RunUntil(() => Calls() == 1, 30));
        Assert.Contains("setupEnviromentNotify", DataFolder.ReadText("simulator.log"));

        static int Calls() => File.ReadAllLines(Path.Combine(DataFolder.Root, "simulator.log"))
            .Count(static line => line.Contains("setupPushNotify") && line.Contains("titleNoti"));
    }

    [Fact]
    public void Notifications_are_grouped_by_their_time_of_day()
    {
        var notifications = new NotifyObject { data = [new() { hour = 9, minus = 5 }, new() { hour = 9, minus = 5 }] };
        Assert.Equal(["09:05"], notifications.getGroupNoti().Keys);
        Assert.Equal("", new NotifyObject().data2String());
    }

    [Fact]
    public void Without_other_games_the_button_and_the_list_stay_hidden()
    {
        using var host = new HeadlessHost();
        Simulation.Install();
        var canvas = UiBuilding.NewCanvas("Canvas", 0, static canvas =>
        {
            canvas.Ui("List").OtherGames(count: 3);
            canvas.Ui("Promotion").PromotedGame();
        });
        host.Run(0.1f);
        Assert.Equal(3, canvas.Get("List/Panel/Games").Children.Count);
        Assert.False(canvas.Get("List/Panel").IsActive);
        Assert.False(canvas.Get("Promotion/Button").IsActive);
    }
}
