using duzero.sdk;
using Simulator;
using Startup;

namespace Game.Tests;

public sealed class PromotionTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly FIRhelper promotion;

    public PromotionTests()
    {
        Simulation.Install();
        var games = "ABCDE".Select(static name => $$"""
            {
              "name": "{{name}}", "pkg": "game.{{name}}", "appid": "", "icon": "{{name}}.png", "link": "",
              "ad_h": "{{(name == 'A' ? "" : "wide")}}", "des": "\"quoted\""
            }
            """);
        Prefs.SetString("cf_game_promo", $$"""{"games":[{{string.Join(',', games)}}]}""");
        promotion = new SceneObject("FIRhelper").Add<FIRhelper>();
    }

    public void Dispose() => host.Dispose();

    static string Names(List<PromoGameOb>? games) => string.Concat(games!.Select(game => game.name));

    [Fact]
    public void Promoted_games_take_turns_and_a_tapped_one_is_hidden_for_a_day()
    {
        Assert.Equal("ABCDEA", NextSix());
        promotion.onClickPromoGame(promotion.getGamePromo());
        Assert.DoesNotContain("A", NextSix());
        for (var taps = 0; taps < 4; taps++) promotion.onClickPromoGame(promotion.getGamePromo());
        Assert.Null(promotion.nextGamePromo());

        host.SkipTime(TimeSpan.FromHours(25));
        promotion.Owner.Destroy();
        host.Step();
        Assert.NotNull(new SceneObject("FIRhelper").Add<FIRhelper>().getGamePromo());

        string NextSix() => string.Concat(Enumerable.Range(0, 6).Select(_ => promotion.nextGamePromo()!.name));
    }

    [Fact]
    public void A_list_pages_through_the_games_with_tapped_ones_last()
    {
        Assert.Equal("AB", Names(promotion.getListGamePromo(2)));
        Assert.Equal("CD", Names(promotion.getListGamePromo(2)));
        Assert.Equal("EA", Names(promotion.getListGamePromo(2)));
        Prefs.SetInt("mem_idx_promo_ed", 0);
        promotion.onClickPromoGame(promotion.getListGamePromo(1)![0]);
        Prefs.SetInt("mem_idx_promo_ed", 0);
        Assert.Equal("BCDEA", Names(promotion.getListGamePromo(5)));

        UiBuilding.NewCanvas("Canvas", 0, static canvas => canvas.Ui("List").OtherGames(count: 5));
        host.Run(0.1f);
        Assert.Equal("BCDEA", string.Concat(Scenes.FindAll<PromoGame>().Select(static item => item.gameOb?.name)));
    }

    [Fact]
    public void A_native_ad_uses_only_games_with_an_image_in_its_orientation()
    {
        Assert.Equal("B", promotion.getGame4Native(MyAdNativeOrient.Horizontal)!.name);
        Assert.Equal("B", promotion.getGame4Native(MyAdNativeOrient.Horizontal)!.name);
        host.SkipTime(TimeSpan.FromSeconds(11));
        Assert.Equal("C", promotion.getGame4Native(MyAdNativeOrient.Horizontal)!.name);
        Assert.Null(promotion.getGame4Native(MyAdNativeOrient.Vertical));
    }
}
