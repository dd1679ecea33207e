using master;
using Merge;

namespace Game.Tests;

public sealed class MergePackTests
{
    /// <summary>A booster's pack is offered once the booster is unlocked; the level pauses for the pack's popup, if there is one.</summary>
    [Theory]
    [InlineData(4, null)]
    [InlineData(5, PackType.BombPack)]
    [InlineData(17, PackType.ShakePack)]
    public void The_level_waits_while_a_pack_is_open(int level, PackType? offered)
    {
        using var visit = new MergeVisit(level,
            [.. Enum.GetValues<EBoosterType>().Select(static type => (BoosterStock.IntroductionKey(type), 1))]);
        var button = Scenes.Find<PackBtn>();
        Assert.Equal(offered, button?.type);
        if (offered == null) return;
        visit.Tap("Packs/Button");
        Assert.Equal(EGameState.RUNNING, GameManager.GameState);
        PackLayouts.Register();
        visit.Tap("Packs/Button");
        Assert.Equal(offered, Scenes.Find<BasePack>()!.type);
        Assert.Equal(EGameState.PAUSE, GameManager.GameState);
        visit.Tap("Shelf/StarterPack");
        Assert.Equal(PackType.StarterPack, Scenes.Find<BasePack>()!.type);
        Assert.Equal(EGameState.PAUSE, GameManager.GameState);
        visit.Host.Press(Key.Escape);
        visit.Host.Run(0.7f);
        Assert.Null(Scenes.Find<BasePack>());
        Assert.Equal(EGameState.RUNNING, GameManager.GameState);
    }

    [Fact]
    public void Boosters_paid_for_after_their_popup_has_closed_can_be_used_at_once()
    {
        var folder = Directory.CreateTempSubdirectory("pimbrel-merge-").FullName;
        using (var game = new StoreGame(folder, store: """{ "rules": [{ "answer": "PayLater" }], "payLaterSeconds": 4 }"""))
        {
            Prefs.SetInt("game_res_lv_adventure", 5);
            Prefs.SetInt(BoosterStock.IntroductionKey(EBoosterType.BOMB), 1);
            SoundObjects.Build();
            TutorialOverlayLayout.Build();
            Templates.Create(MergeTemplate.Path);
            game.Host.Run(5);
            game.Host.Tap("Packs/Button");
            game.Host.Run(1);
            game.Host.Tap("Row0/Buy");
            game.Host.Run(1);
            game.Host.Press(Key.Escape);
            game.Host.Run(4);
            Assert.Equal($"{1 + StoreGame.Store.getItemRcv("pack_bombs", "booster_0")}",
                Scenes.Find<UIBoosterPanel>()!.GetBoosterButton(EBoosterType.BOMB)!.amountText.Text);
        }
        Directory.Delete(folder, recursive: true);
    }
}
