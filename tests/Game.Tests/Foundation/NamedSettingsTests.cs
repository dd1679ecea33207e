using System.Reflection;
using duzero.sdk;

namespace Game.Tests;

public sealed class NamedSettingsTests : IDisposable
{
    static readonly PropertyInfo[] settings = typeof(PlayerPrefsUtil).GetProperties(BindingFlags.Static | BindingFlags.Public);

    static readonly Dictionary<string, object> nonEmptyDefaults = new()
    {
        ["MusicSetting"] = 1, ["VibrationSetting"] = 1, ["ABtestLevel"] = 1, ["CountInMapChallenge"] = 2, ["ScoreIncrease"] = 50,
        ["CLBannerReloadTime"] = 60, ["maxMoveWhen1"] = 0.8f, ["CF_CollapseBanner"] = "3,45", ["CF_NewFruitMerge"] = "1,6",
    };

    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Unset_settings_return_their_defaults_and_reading_them_stores_nothing()
    {
        Assert.NotEmpty(settings);
        foreach (var setting in settings)
        {
            var value = setting.GetValue(null);
            if (setting.Name.StartsWith("cf_levelCarpet")) Assert.Matches(@"^\d[\d.]*f(,\d[\d.]*f)+$", (string)value!);
            else if (nonEmptyDefaults.TryGetValue(setting.Name, out var expected)) Assert.Equal(expected, value);
            else Assert.Equal(setting.PropertyType == typeof(string) ? "" : 0, value);
        }
        Prefs.Save();
        Assert.Equal("{}", DataFolder.ReadText("preferences.json"));
    }

    [Fact]
    public void Each_setting_has_its_own_key()
    {
        for (var i = 0; i < settings.Length; i++) settings[i].SetValue(null, UniqueValue(i));
        for (var i = 0; i < settings.Length; i++) Assert.Equal(UniqueValue(i), settings[i].GetValue(null));

        static object UniqueValue(int index) => Convert.ChangeType(1000 + index, settings[index].PropertyType);
    }

    [Theory]
    [InlineData("star_value", "StarValue")]
    [InlineData("key_config_vibrate", "VibrationSetting")]
    [InlineData("banner_collapse_time", "CLBannerReloadTime")]
    [InlineData("count_warning", "CountWarning")]
    [InlineData("ABtestLevel", "ABtestLevel")]
    public void Numeric_settings_accept_remote_values_stored_as_text(string key, string setting)
    {
        PlayerPrefsBase.Instance().setString(key, "7");
        Assert.Equal(7, typeof(PlayerPrefsUtil).GetProperty(setting)!.GetValue(null));
    }
}
