using duzero.sdk;
using Merge;
using time;

namespace Game.Tests;

public sealed class MergeStartTests
{
    static void Reopen(MergeVisit visit)
    {
        GameManager.Instance!.Owner.DestroyNow();
        Templates.Create(MergeTemplate.Path);
        visit.Host.Run(0.1f);
    }

    [Fact]
    public void Every_start_of_the_game_is_counted_and_every_day_only_once()
    {
        using var visit = new MergeVisit();
        Assert.Equal(1, DataManager.DayInstall);
        Assert.Equal(1, DataManager.DayLogin);
        Assert.Equal(2, DataManager.DailyLogin);
        Assert.Equal(1, DataManager.SectionLogin);
        var now = MGTime.Clock();
        int[] expected = [3, 4, 5, 6, 7, 1, 2];
        for (var day = 0; day < expected.Length; day++)
        {
            now += MGTime.Day;
            MGTime.Clock = () => now;
            Reopen(visit);
            Reopen(visit);
            Assert.Equal(day + 2, DataManager.DayInstall);
            Assert.Equal(expected[day], DataManager.DailyLogin);
        }
        Assert.Equal(15, DataManager.SectionLogin);
    }

    [Theory]
    [InlineData("", "", 2)]
    [InlineData("0:5|broken|3", "{ no json", 5)]
    public void Remote_settings_replace_the_built_in_ones_unless_they_are_invalid(string features, string bonusTimes, int bombFrom)
    {
        using var world = new AdWorld();
        ConfigManager.CF_FeatureSystem = features;
        ConfigManager.CF_BonusTimeSystem = bonusTimes;
        MergeTemplate.Register();
        Templates.Create(MergeTemplate.Path);
        var settings = ConfigManager.Instance!;
        Assert.Equal(bombFrom, settings.GetFeatureLevelUnlock(EFeature.BOMB));
        Assert.Equal(6, settings.GetFeatureLevelUnlock(EFeature.EVOLUTION));
        Assert.Equal(-1, settings.GetFeatureLevelUnlock(EFeature.TOURNAMENT));
        Assert.Equal(12, settings.BonusTimeSystem.levelShow);
    }

    [Fact]
    public void Packs_are_offered_as_often_as_the_settings_say_for_the_current_level()
    {
        using var visit = new MergeVisit();
        var settings = ConfigManager.Instance!;
        Assert.Equal(17, settings.GetPackShowFrequency());
        Assert.Equal(9, settings.GetPackAdsShowFrequency());
        Assert.Equal(13, settings.GetPackBoosterShowFrequency());
        settings.SetPackShowFrequency("1:6|35:15,1:17");
        (int Level, int Frequency)[] steps = [(1, 6), (34, 6), (35, 15)];
        foreach (var (level, frequency) in steps)
        {
            GameRes.SetLevel(Level_type.Adventure, level);
            Assert.Equal(frequency, settings.GetPackAdsShowFrequency());
        }
    }

    [Fact]
    public void Saving_the_players_record_keeps_its_pairs_even_before_they_are_loaded()
    {
        using var visit = new MergeVisit();
        var data = DataManager.Instance!;
        data.userData.prefData = """{ "best": "7" }""";
        data.SaveData();
        Reopen(visit);
        data = DataManager.Instance!;
        data.ReloadPref();
        Assert.Equal(7, data.GetInt("best", 0));
    }
}
