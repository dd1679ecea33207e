using duzero.sdk;
using master;

namespace Game.Tests;

public sealed class PackPurchaseTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("pimbrel-packs-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    static IAPManager NewManager()
    {
        SoundObjects.Build();
        var canvas = UiBuilding.NewCanvas("Canvas", 0);
        var manager = canvas.AddPackManager(canvas);
        manager.ActivePack();
        return manager;
    }

    [Fact]
    public void The_contents_of_a_pack_and_the_record_of_its_purchase_are_saved_together()
    {
        var snapshots = new FolderSnapshots(folder);
        using (var game = new StoreGame(folder))
        {
            NewManager().ShowPopupPromo(PackType.StarterPack, "test", isWait: false);
            game.Host.Run(0.5f);
            snapshots.Record(() =>
            {
                game.Host.Tap("Row0/Buy");
                game.Host.Run(2);
            });
            Assert.Null(Scenes.FindObject("Row0/Buy"));
        }
        snapshots.ForEach(static copy =>
        {
            using var game = new StoreGame(copy);
            var isBought = StoreGame.Tickets > 0;
            var purchases = PackRecords.All.GetValueOrDefault(PackType.StarterPack)?.GetTotalPurchase() ?? 0;
            Assert.Equal(isBought ? 1 : 0, purchases);
            Assert.Equal(!isBought, NewManager().IsActive(PackType.StarterPack));
        });
    }

    [Theory]
    [InlineData(1, "pack_special", "")]
    [InlineData(10, "pack_special_sale", "pack_special")]
    [InlineData(10, "pack_special", "", "no such product")]
    public void The_product_that_is_sold_is_the_one_whose_price_is_shown(int level, string sold, string regularProduct,
        string? saleProduct = null)
    {
        using var game = new StoreGame(folder);
        GameRes.SetLevel(Level_type.Adventure, level);
        var manager = NewManager();
        if (saleProduct != null) manager.GetPromoData(PackType.SpecialPack)!.groupData[0].saleSku = saleProduct;
        manager.ShowPopupPromo(PackType.SpecialPack, "test", isWait: false);
        game.Host.Run(0.5f);
        Assert.Equal(StoreGame.Store.getPrice(sold), TextOf("Row0/Buy/Price"));
        Assert.Equal(StoreGame.Store.getPrice(regularProduct), TextOf("Row0/OldPrice"));
        game.Host.Tap("Row0/Buy");
        game.Host.Run(2);
        Assert.Equal(1, PackRecords.All[PackType.SpecialPack].GetTotalPurchase(sold));
        Assert.NotNull(Scenes.FindObject("Row0/Buy"));
    }

    /// <summary>Buying a daily pack again while it runs would forfeit its remaining days.</summary>
    [Theory]
    [InlineData(PackType.MiniPack)]
    [InlineData(PackType.SubPack)]
    public void A_daily_pack_is_not_sold_again_while_it_runs(PackType type)
    {
        using var game = new StoreGame(folder);
        NewManager().ShowPopupPromo(type, "test", isWait: false);
        game.Host.Run(0.5f);
        game.Host.Tap("Row0/Buy");
        game.Host.Run(2);
        var tickets = StoreGame.Tickets;
        Assert.False(Scenes.FindObject("Row0/Buy")!.Get<Button>().Interactable);
        Assert.Equal(StoreGame.TicketsOf(type == PackType.SubPack ? "sub_week" : "daily_tickets"), tickets);
    }

    /// <summary>When the payment arrives, the popup that took the order is closed, and the next one still offers the pack.</summary>
    [Fact]
    public void A_daily_pack_paid_for_later_is_not_sold_again_while_it_runs()
    {
        using var game = new StoreGame(folder, store: """{ "rules": [{ "answer": "PayLater" }], "payLaterSeconds": 5 }""");
        var manager = NewManager();
        for (var popup = 0; popup < 2; popup++)
        {
            manager.ShowPopupPromo(PackType.MiniPack, "test", isWait: false);
            game.Host.Run(0.5f);
            game.Host.Tap("Row0/Buy");
            game.Host.Run(1);
            if (popup == 0) game.Host.Press(Key.Escape);
            game.Host.Run(1);
        }
        game.Host.Run(4);
        game.Host.Tap("Row0/Buy");
        game.Host.Run(7);
        Assert.Equal(LocalisedText.Phrase("pack_running"), TextOf("Row0/Buy/Price"));
        Assert.Equal(StoreGame.TicketsOf("daily_tickets"), StoreGame.Tickets);
    }

    static string TextOf(string name) => Scenes.FindObject(name)?.Get<Label>().Text ?? "";
}
