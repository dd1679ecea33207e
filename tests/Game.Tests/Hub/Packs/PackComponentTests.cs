using duzero.sdk;
using master;
using Snarvel;

namespace Game.Tests;

public sealed class PackComponentTests : IDisposable
{
    readonly HeadlessHost host = new(new GameSetup(static () => Scenes.Register("Packs", static () => { }), "Packs"),
        startTime: HubGame.Start);

    public void Dispose() => host.Dispose();

    IAPManager Manager(params PackType[] packs)
    {
        host.Step();
        var owner = new SceneObject("Packs");
        var manager = owner.Add(new IAPManager
        {
            dbPack = new() { allPackData = [.. packs.Select(static type => new DB_Pack { type = type })] },
            holdPopupPack = owner,
            configController = new ConfigForEveryPack(),
        });
        manager.ActivePack();
        return manager;
    }

    /// <summary>The pack's two-day window starts on the latest Saturday, at the current time of day.</summary>
    [Theory]
    [InlineData(5, 0)]
    [InlineData(6, -1)]
    [InlineData(4, -6)]
    public void The_weekend_pack_can_be_bought_once_each_weekend(int daysAfterMonday, int startsAt)
    {
        var weekend = Manager(PackType.WeekendPack).GetComponentIAP<ComIAP_PackWeekend>()!;
        host.SkipTime(TimeSpan.FromDays(daysAfterMonday));
        weekend.ActivePack();
        Assert.Equal(HubGame.Start.AddDays(daysAfterMonday + startsAt).ToUnixTimeMilliseconds(), weekend.TimeStart, 1000d);
        Assert.Equal(startsAt >= -2, weekend.IsPackActive());
        Assert.False(weekend.IsPurchase());
        weekend.AddPurchase();
        Assert.True(weekend.IsPurchase());
        host.SkipTime(TimeSpan.FromDays(7));
        weekend.ActivePack();
        Assert.False(weekend.IsPurchase());
    }

    [Fact]
    public void Booster_packs_take_turns()
    {
        var control = Manager(PackType.BombPack, PackType.ShakePack).GetComponentIAP<ComIAP_ControlPack>()!;
        Assert.True(control.IsActivePackBooster(PackType.ShakePack));
        Assert.False(control.IsActivePackBooster(PackType.BombPack));
        host.SkipTime(TimeSpan.FromMinutes(30));
        Assert.False(control.IsActivePackBooster(PackType.ShakePack));
        Assert.True(control.IsActivePackBooster(PackType.BombPack));
        control.iapManager.RemovePack(PackType.BombPack);
        Assert.True(control.IsActivePackBooster(PackType.ShakePack));
    }

    [Fact]
    public void Counting_never_skips_the_number_at_which_a_pack_is_due()
    {
        var control = Manager().GetComponentIAP<ComIAP_ControlPack>()!;
        new SceneObject("Config").Add<ConfigManager>();
        Assert.True(control.CheckShowPackAds());
        control.countShowPack(PackType.SpecialPack, 15);
        control.CountShowPack(5);
        Assert.Equal(17, control.getNumOfShowPack(PackType.SpecialPack));
        Assert.True(control.CheckShowPack());
        control.CountShowPack(1);
        Assert.Equal(18, control.getNumOfShowPack(PackType.SpecialPack));
        Assert.False(control.CheckShowPack());
    }

    [Theory]
    [InlineData(-23, true)]
    [InlineData(-25, false)]
    public void Ads_are_removed_for_24_hours_from_the_purchase(int hours, bool isApplied)
    {
        var bought = HubGame.Start.AddHours(hours);
        host.Step();
        SaveLoadUtil.SaveData(new DataPackRemoveAds24h { time_purchase = bought.ToUnixTimeMilliseconds() }, "data_pack_remove_ads_24h.ckw",
            isCacheStream: true, TypeSave.Encryption);
        var day = Manager().GetComponentIAP<ComIAP_RemoveAds24h>()!;
        Assert.Equal(isApplied, day.IsRemoveAdsFull());
        Assert.Equal(!isApplied, day.IsActive());
        Assert.Equal(isApplied, day.data!.time_purchase == 0);
        Assert.Equal(isApplied ? bought.ToUnixTimeMilliseconds() : 0, AdsHelper.timePurchaseRemoveAdWithTime());
    }

    [Fact]
    public void Bonus_time_lasts_half_an_hour()
    {
        var bonus = Manager().GetComponentIAP<ComIAP_AddTimeLevelPack>()!;
        Assert.False(bonus.HasBonusTime(out var seconds));
        Assert.Equal(30, seconds);
        bonus.SetTimeEnd();
        Assert.True(bonus.HasBonusTime(out _));
        host.SkipTime(TimeSpan.FromMinutes(30.1));
        Assert.False(bonus.HasBonusTime(out _));
    }

    [Fact]
    public void A_level_pack_ends_after_its_hours_or_when_it_is_bought()
    {
        host.Step();
        var now = time.MGTime.Clock();
        var packs = new DataPackLevel();
        packs.AddPackWait(PackType.LevelPack1, 24);
        packs.SetCurrentPack(PackType.LevelPack2, now, 24);
        packs.SetCurrentPack(PackType.LevelPack3, now, 48);
        Assert.Equal(PackType.LevelPack2, packs.currentPack!.packType);
        packs.AddPurchase(PackType.LevelPack2);
        Assert.Equal(PackType.LevelPack3, packs.currentPack!.packType);
        var end = now + 48 * time.MGTime.Hour;
        Assert.True(packs.currentPack.IsActive(end));
        Assert.False(packs.currentPack.IsActive(end + 1));
    }

    sealed class ConfigForEveryPack : IConfigIAPController
    {
        public DB_PackConfig GetPackConfig(PackType type) => new() { type = type };
    }
}
