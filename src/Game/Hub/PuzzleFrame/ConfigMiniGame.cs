/// <summary>Settings for where the puzzle games may show ads.</summary>
public sealed class ConfigMiniGame : SceneSingleton<ConfigMiniGame>
{
    public DataConfigMiniGame DataConfig = new();
    public int df_showAdsBackToMain = 1, df_showAdsPlayAgain = 1, df_showAdsNextLevel = 1;

    /// <summary>The remote settings as raw JSON.</summary>
    public static string CF_MiniGame
    {
        get => Prefs.GetString(PrefKeys.PuzzleAds);
        set => Prefs.SetString(PrefKeys.PuzzleAds, value);
    }

    public bool ISSHowBackToMain() => DataConfig.cf_Ads.BackToMain == 1;
    public bool ISShowPlayAgain() => DataConfig.cf_Ads.PlayAgain == 1;
    public bool ISShowNextLevel() => DataConfig.cf_Ads.NextLevel == 1;

    protected override void OnStart() => DataConfig = Read(CF_MiniGame) ?? new DataConfigMiniGame
    {
        cf_Ads = new() { BackToMain = df_showAdsBackToMain, PlayAgain = df_showAdsPlayAgain, NextLevel = df_showAdsNextLevel },
    };

    static DataConfigMiniGame? Read(string json)
    {
        if (json == "" || !Json.TryRead(json, "the puzzle games' ad settings", out DataConfigMiniGame? config)) return null;
        return config is { cf_Ads: not null } ? config : null;
    }

    public sealed class DataConfigMiniGame
    {
        public DataShowAdsMiniGame cf_Ads = new();
    }

    /// <summary>For each occasion, 1 if an ad may be shown.</summary>
    public sealed class DataShowAdsMiniGame
    {
        public int BackToMain, PlayAgain, NextLevel;
    }
}
