using System.Text.Json;

/// <summary>Says where the puzzle games may show an advertisement.</summary>
public sealed class ConfigMiniGame : SceneSingleton<ConfigMiniGame>
{
    const string Key = "CF_Mini_Game";

    static readonly JsonSerializerOptions options = new() { IncludeFields = true };

    public DataConfigMiniGame DataConfig = new();
    public int df_showAdsBackToMain = 1, df_showAdsPlayAgain = 1, df_showAdsNextLevel = 1;

    /// <summary>The remote settings as they came.</summary>
    public string CF_MiniGame { get => Prefs.GetString(Key); set => Prefs.SetString(Key, value); }

    public bool ISSHowBackToMain() => DataConfig.cf_Ads.BackToMain == 1;
    public bool ISShowPlayAgain() => DataConfig.cf_Ads.PlayAgain == 1;
    public bool ISShowNextLevel() => DataConfig.cf_Ads.NextLevel == 1;

    protected override void OnStart() => DataConfig = Read(CF_MiniGame) ?? new DataConfigMiniGame
    {
        cf_Ads = new() { BackToMain = df_showAdsBackToMain, PlayAgain = df_showAdsPlayAgain, NextLevel = df_showAdsNextLevel },
    };

    static DataConfigMiniGame? Read(string json)
    {
        if (json == "") return null;
        try
        {
            return JsonSerializer.Deserialize<DataConfigMiniGame>(json, options) is { cf_Ads: not null } read ? read : null;
        }
        catch (JsonException e)
        {
            Log.Warn($"the ad settings of the puzzle games can't be read: {e.Message}");
            return null;
        }
    }

    public sealed class DataConfigMiniGame
    {
        public DataShowAdsMiniGame cf_Ads = new();
    }

    /// <summary>1 shows the advertisement.</summary>
    public sealed class DataShowAdsMiniGame
    {
        public int BackToMain, PlayAgain, NextLevel;
    }
}
