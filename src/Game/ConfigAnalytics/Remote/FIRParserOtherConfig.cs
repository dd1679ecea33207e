using static duzero.sdk.FlatKey;

namespace duzero.sdk;

/// <summary>
/// Single-value remote settings of the games. The last three take effect when they are next read; nothing reads the others yet.
/// </summary>
public static class FIRParserOtherConfig
{
    static readonly FlatKey[] gameKeys =
    [
        Number("cf_level_playmusic", "key_config_bgmusic_level"),
        Number("cf_level_decent", "key_config_choose_decent"),
        Number("cf_show_building"),
        Number("cf_show_50speed"),
        Text("cf_speed_powerbar"),
        Number("cf_show_xmas"),
        Number("cf_show_button_stock"),
        Number("cf_show_button_ranking"),
        Number("cf_show_button_mission"),
        Number("cf_show_button_spin"),
        Number("cf_show_troll_mode"),
        Number("cf_show_special_terrain", "isSpecialTerrain"),
        Text("cf_show_ads_minigame", PrefKeys.PuzzleAds),
        Text(PrefKeys.HubAdRules),
        Text(PrefKeys.TimedRewards),
    ];

    public static void parserInGameConfig() => ApplyAll(gameKeys);
}
