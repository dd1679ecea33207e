/*
 * Feeds remote settings to the importer and checks where they end up: in preferences, in fields of
 * the running game objects, or nowhere if they are refused. The constructor starts the whole game
 * without a window, because the importer and the objects that it changes are singletons of that
 * game. A test then calls Receive, which replaces the remote service and runs
 * FIRhelper.parserConfig at once, and reads the outcome from Prefs, AdsHelper, FIRhelper or the
 * simulator log. Preferences outlast a single Receive, so the tests that call it several times
 * depend on the order of those calls.
 */
using duzero.sdk;
using Myapi;
using Platform;
using Simulator;
using Startup;

namespace Game.Tests;

/// <summary>What each remote value changes, and how invalid ones are handled.</summary>
public sealed class RemoteValueTests : IDisposable
{
    /// <summary>Each single setting: its remote name and value, then the preference that stores it and the stored value.</summary>
    public static readonly TheoryData<string, string, string, object> SingleKeys = new()
    {
        { "level_show_request_IDFA_iOS", "0", "lv_show_request_idfa", 0 },
        { "cf_ads_placement", """{"full_x":{"flag":0}}""", "cf_ads_placement", """{"full_x":{"flag":0}}""" },
        { "cf_ver_os_show_idfa", "14", "cf_ver_os_show_idfa", 14 },
        { "cf_ver_game_show_idfa", "3", "cf_ver_game_show_idfa", 3 },
        { "LvShowRate", ",3,", "mem_lv_showrate", ",3," },
        { "cf_count_open_checkcon", "4", "cf_count_open_checkcon", 4 },
        { "cf_lv_checkcon", "9", "cf_lv_checkcon", 9 },
        { "cf_adcanvas_CMP", "1", "cf_adcanvas_CMP", 1 },
        { "cf_adcanvas_enable", "1", "cf_adcanvas_enable", 1 },
        { "cf_adcanvas_alshow", "1", "cf_adcanvas_alshow", 1 },
        { "cf_adcanvas_click", "3", "cf_adcanvas_click", 3 },
        { "cf_adaudio_enable", "0", "cf_adaudio_enable", 0 },
        { "cf_adaudio_CMP", "1", "cf_adaudio_CMP", 1 },
        { "cf_adaudio_deltatime", "70", "cf_adaudio_deltatime", 70 },
        { "cf_adaudio_cofull", "2", "cf_adaudio_cofull", 2 },
        { "cf_flag_mylog", "0", "mem_flag_log", 0 },
        { "cf_url_mylog", "https://other.pimbrel.example", "mem_url_log", "https://other.pimbrel.example" },
        { "cf_url_mylog", "http://other.pimbrel.example:80/log", "mem_url_log", "http://other.pimbrel.example:80/log" },
        { "is_unload_when_lowmem", "1", "is_unload_when_lowmem", 1 },
        { "cf_per_post_adva", "70", "mem_va_of_ad_postfir", 70 },
        { "time_splash_scr", "4", "time_splash_scr", 4 },
        { "cf_show_first_open", "5", "cf_show_first_open", 5 },
        { "cf_count_show_aodiomob", "7", "cf_count_show_aodiomob", 7 },
        { "cf_time_close_ntfull", "6", "cf_time_close_ntfull", 6 },
        { "cf_time_close_ntfull2", "8", "cf_time_close_ntfull2", 8 },
        { "cf_show_langage", "3", "cf_show_langage", 3 },
        { "cf_per_post_iap", "60", "cf_per_post_iap", 60 },
        { "cf_use_native_cl", "0", "cf_use_native_cl", 0 },
        { "cf_bnnt_refresh", "30", "cf_bnnt_refresh", 30 },
        { "cf_ntcl_closeclick", "1", "cf_ntcl_clos_w_click", 1 },
        { "cf_ss_show2_first", "9", "cf_ss_show2_first", 9 },
        { "cf_ntfull_fb_excluse", "7;7;6", "cf_ntfull_fb_excluse", "7;7;6" },
        { "cf_ntcl_fb_excluse", "5;4;1;2", "cf_ntcl_fb_excluse", "5;4;1;2" },
        { "cf_bnnt_showmedia", "1", "cf_bnnt_showmedia", 1 },
        { "cf_check_ad_err", "1", "cf_check_ad_err", 1 },
        { "flag_log_4check_err", "101", "flag_log_4check_err", 101 },
        { "cf_threshold_troas", "55", "cf_threshold_troas", 55 },
        { "cf_threshold_troasgr", "900,30,9", "cf_threshold_troasgr", "900,30,9" },
        { "cf_threshold_top", "1,2,3,4,5", "cf_threshold_top", "1,2,3,4,5" },
        { "cf_splash_vn", "1", "cf_show_splash_vn", 1 },
        { "cf_post_ad_ntsplash", "250", "cf_post_ad_ntsplash", 2.5f },
        { "cf_post_ad_ntfull2", "250", "cf_post_ad_ntfull2", 1f },
        { "cf_ntcl_flic", "10,80,1,40", "mem_cf_ntcl_flic", "10,80,1,40" },
        { "cf_admob_targeting", "1,0,2", "cf_admob_targeting", "1,0,2" },
        { "cf_fb_per_post_ads", "7", "fb_mem_per_post", 7 },
        { "cf_logic_skip", "1", "cf_logic_skip", 1 },
        { "cf_list_adaudio", "1", "cf_list_adaudio", "1" },
        { "cf_level_playmusic", "2", "key_config_bgmusic_level", 2 },
        { "cf_level_decent", "3", "key_config_choose_decent", 3 },
        { "cf_show_building", "1", "cf_show_building", 1 },
        { "cf_show_50speed", "1", "cf_show_50speed", 1 },
        { "cf_speed_powerbar", "1.5", "cf_speed_powerbar", "1.5" },
        { "cf_show_xmas", "1", "cf_show_xmas", 1 },
        { "cf_show_button_stock", "1", "cf_show_button_stock", 1 },
        { "cf_show_button_ranking", "1", "cf_show_button_ranking", 1 },
        { "cf_show_button_mission", "1", "cf_show_button_mission", 1 },
        { "cf_show_button_spin", "1", "cf_show_button_spin", 1 },
        { "cf_show_troll_mode", "1", "cf_show_troll_mode", 1 },
        { "cf_show_special_terrain", "1", "isSpecialTerrain", 1 },
        { "cf_show_ads_minigame", "{}", "CF_Mini_Game", "{}" },
        { "config_ads_new_pimb_challenge", "{}", "config_ads_new_pimb_challenge", "{}" },
        { "cf_time_reward", "60,120", "cf_time_reward", "60,120" },
    };

    /// <summary>
    /// Dispose ends the game together with the test. xUnit creates a new instance of the class for
    /// each test and each row of a theory, so every case starts its own host.
    /// </summary>
    readonly HeadlessHost host = new(new GameSetup(() =>
    {
        Simulation.Install();
        // This set holds no keys, so the start itself gets no remote settings; a test supplies its
        // own later through Receive.
        RemoteConfig.Service = new Values();
        PimbrelGame.Setup.Register();
    }, ServicesScene.Name));

    /// <summary>
    /// The tests use Instance! without a null check, so the game has to run long enough to create
    /// the singletons. It must also stay short: attribution data may not have arrived yet when
    /// Rules_for_a_campaign_apply_once_it_is_known writes its own.
    /// </summary>
    public RemoteValueTests() => host.Run(0.5f);

    /// <summary>
    /// Read again at each use, so the checks see the current object even if an import replaces
    /// currConfig.
    /// </summary>
    static ObjectAdsCf Profile => AdsHelper.Instance!.currConfig;

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Builds a new set instead of extending the last one, so keys of an earlier call are unknown
    /// again while the preferences written by that call remain. The indexer lets a repeated key
    /// keep its last value. Calling parserConfig directly skips Fetch and Activate, so the result
    /// can be checked on the next line.
    /// </summary>
    static void Receive(params (string Key, string Value)[] values)
    {
        var remote = new Values();
        foreach (var (key, value) in values) remote[key] = value;
        RemoteConfig.Service = remote;
        FIRhelper.Instance!.parserConfig();
    }

    /// <summary>
    /// Runs once for each row of SingleKeys. Most rows store what was sent, but two are converted:
    /// "250" becomes 2.5 for cf_post_ad_ntsplash, as a percentage, while the same text becomes 1
    /// for cf_post_ad_ntfull2, which is capped there. Several preferences have another name than
    /// the remote key, and a renamed preference would lose the value that a player already has.
    /// </summary>
    [Theory, MemberData(nameof(SingleKeys))]
    public void A_single_setting_is_stored_in_its_preference(string key, string value, string preference, object stored)
    {
        Receive((key, value));
        // The type of the expected value chooses the getter, and both sides are compared as
        // objects, so an int does not equal a float. The fallback of -1 occurs nowhere in the
        // table; a setting that was not stored therefore fails even where 0 is expected.
        object actual = stored switch
        {
            int => Prefs.GetInt(preference, -1),
            float => Prefs.GetFloat(preference, -1),
            _ => Prefs.GetString(preference),
        };
        Assert.Equal(stored, actual);
    }

    [Fact]
    public void Some_settings_take_effect_at_once()
    {
        // One import carries all eight settings, and nothing runs between it and the checks, so
        // the fields must be set by the import itself and not by a later frame.
        Receive(("cf_per_post_adva", "70"), ("cf_threshold_troas", "55"), ("cf_use_native_cl", "0"), ("cf_ntcl_closeclick", "1"),
            ("cf_logic_skip", "1"), ("cf_count_show_aodiomob", "7"), ("flag_log_4check_err", "101"), ("cf_post_ad_ntfull2", "50"));
        var ads = AdsHelper.Instance!;
        Assert.Equal(70, FIRhelper.perPostAdVa);
        // The threshold is sent in ten-thousandths: 55 / 10,000 = 0.0055.
        Assert.Equal(0.0055f, FIRhelper.ValueDailyAdRevenew);
        // Sent as a percentage: 50 / 100 = 0.5, which is below the cap of 1.
        Assert.Equal(0.5f, FIRhelper.perPostAdsNtFull2);
        Assert.Equal(101, FIRhelper.flagLog4CheckErr);
        Assert.Equal(0, ads.useNativeCollapse);
        Assert.Equal(1, ads.isNtclCloseWhenClick);
        Assert.Equal(1, ads.isApplyLogicSkip);
        Assert.Equal(7, AdAudioHelper.Instance!.CfCountShowAudioMob);
    }

    /// <summary>
    /// Matching entries apply in the order of the JSON, and default matches everyone: with us after
    /// default the result is 7, with default last it is 5. An empty country matches no list. A
    /// campaign rule wins even when default follows it. The key fb_summer matches the campaign
    /// fb_summer_2 but not plain fb_summer, and one match in a comma-separated key is enough. The
    /// key cany stands for any campaign except "unknow", the name used while the campaign is not
    /// known.
    /// </summary>
    [Theory]
    [InlineData("""{"default":{"fullTotalOfday":5},"us":{"fullTotalOfday":7}}""", "us", "unknow", 7)]
    [InlineData("""{"us":{"fullTotalOfday":7},"default":{"fullTotalOfday":5}}""", "us", "unknow", 5)]
    [InlineData("""{"default":{"fullTotalOfday":5},"us,vn":{"fullTotalOfday":7}}""", "", "unknow", 5)]
    [InlineData("""{"fb_any_ir,fb_summer":{"fullTotalOfday":7},"default":{"fullTotalOfday":5}}""", "de", "fb_summer_2", 7)]
    [InlineData("""{"fb_summer":{"fullTotalOfday":7},"default":{"fullTotalOfday":5}}""", "de", "fb_summer", 5)]
    [InlineData("""{"cany":{"fullTotalOfday":7},"default":{"fullTotalOfday":5}}""", "de", "other", 7)]
    [InlineData("""{"cany":{"fullTotalOfday":7},"default":{"fullTotalOfday":5}}""", "de", "unknow", 5)]
    public void Players_get_the_settings_for_their_region_or_campaign(string regions, string country, string campaign, int ads)
    {
        // Attribution has to arrive before the test sets its own campaign, because data arriving
        // later could replace it. The next check confirms that it is there.
        host.Run(2.5f);
        Assert.True(AppsFlyerHelperScript.Instance!.isGetData);
        // Country and campaign must be in place before Receive, since the import uses them to
        // select the entries.
        GameHelper.Instance!.countryCode = country;
        SDKManager.Instance!.mediaCampain = campaign;
        Receive(("ads_region_android", regions));
        Assert.Equal(ads, Profile.fullTotalOfday);
        // The stored copy must agree with the live profile, or the next start would use other
        // limits than this session.
        Assert.Equal(ads, Prefs.GetInt("cf_fullTotalOfday"));
    }

    [Fact]
    public void Rules_for_a_campaign_apply_once_it_is_known()
    {
        // The campaign is still unknown here, so the campaign entry is passed over and default
        // gives 5.
        Receive(("ads_region_android", """{"fb_summer":{"fullTotalOfday":7},"default":{"fullTotalOfday":5}}"""));
        Assert.Equal(5, Profile.fullTotalOfday);
        // Written after the start but before the simulated attribution is delivered; a later write
        // would leave the campaign unknown.
        DataFolder.WriteText("simulator.json",
            """{ "attribution": { "install": { "media_source": "Facebook Ads", "campaign": "FB_Summer_2" } } }""");
        // Without a server, the event log keeps its events.
        Prefs.SetString("mem_url_log", "");
        // There is no second Receive, so the change from 5 to 7 has to come from the arriving
        // attribution, which makes the game select its region settings again.
        host.Run(3);
        Assert.Equal(7, Profile.fullTotalOfday);
        // Source and campaign were supplied in mixed case and are kept in lower case, which is
        // what lets the key fb_summer match FB_Summer_2.
        Assert.Equal("facebook ads", SDKManager.Instance!.mediaSource);
        Assert.Equal("fb_summer_2", Prefs.GetString("mem_af_media_campain"));
        // The event is still queued, or it has already been sent.
        var queued = FIRhelper.listWaitLog.Select(static entry => entry.eventName);
        // The event name is built from the source, with the space turned into an underscore.
        // Splitting the log at quotation marks means that the name has to be a complete quoted
        // text and not just part of a longer one.
        Assert.Contains("af_source_facebook_ads", queued.Concat(DataFolder.ReadText("simulator.log")!.Split('"')));
        Assert.Contains(LogEventApi.Instance().listQueueLog, static log => log.url.Contains("AdsMaxConversionData"));
    }

    [Fact]
    public void Ad_rules_apply_at_once_and_after_the_next_start()
    {
        Receive(("ads_region_android", """
            {
              "default": {
                "step_show_full": "cir:3#re:9", "step_show_gift": "cir:0#re:8", "logic_fullrw": "1,2,3,4,5,6",
                "cf_day_active": { "1,7": { "dtShow": 30, "dCall": 2 } }, "cf_open_newlogicn": 3
              }
            }
            """));
        Assert.Equal(3, AdsHelper.Instance!.isNewlogFirtOpen);
        // A fresh object filled from preferences shows what the next start will load, without
        // restarting the host. The loop then applies the same checks to it and to the live
        // profile.
        var next = new ObjectAdsCf("default", "default");
        next.loadFromPlayerPrefs();
        foreach (var profile in new[] { Profile, next })
        {
            // The step text has parts separated by #, and the numbers after re: go into this list:
            // "cir:3#re:9" gives [9].
            Assert.Equal([9], profile.fullStepShowRe);
            Assert.Equal([8], profile.giftStepShowRe);
            // This is the sixth number of logic_fullrw; the numbers 1 to 6 all differ, so a wrong
            // position would show.
            Assert.Equal(6, profile.fullRwDeltatime);
            // The range from the key comes first, then dtShow and dCall: "1,7" with 30 and 2
            // becomes "1,7,30,2".
            Assert.Equal("1,7,30,2", profile.dayActiveToString());
        }
    }

    [Fact]
    public void Only_a_higher_version_changes_the_known_promoted_games()
    {
        // The order of these calls matters, as each one meets the version stored by the one
        // before. Version 1 is accepted first, the same version with another link is ignored, and
        // version 2 replaces the link.
        Assert.Equal("old", LinkAfter(1, "old"));
        Assert.Equal("old", LinkAfter(1, "new"));
        Assert.Equal("new", LinkAfter(2, "new"));

        static string LinkAfter(int version, string link)
        {
            // With $$ only double braces insert a value, so the single braces of the JSON stay as
            // they are.
            Receive(("cf_game_promo_android", $$"""
                {
                  "ver": {{version}},
                  "games": [{ "name": "Cake", "pkg": "game.cake", "appid": "", "icon": "", "link": "{{link}}", "des": "" }]
                }
                """));
            return FIRhelper.Instance!.getListGamePromo(1)![0].link;
        }
    }

    [Fact]
    public void Placements_ids_and_tap_rules_reach_the_networks()
    {
        Receive(("cf_ids_placement", """
            {
              "cf_full": {
                "full_a": { "list": "ca-app-pub-1;ca-app-pub-2" },
                "full_b": { "idx_high_priority": 1, "list": "ca-app-pub-3" }
              },
              "cf_immersive": { "board": { "list": "ca-app-pub-4" } }
            }
            """),
            ("admob_defaultid_android", """{"admob":{"cf_full_img":"image1","cf_gift":"gift1"}}"""),
            ("ads_region2_android", """{"default":{"full2Deltatime":9,"cf_ntfull_click":"1,2,3,4,5","cf_ntfbfull_click":"5,4,3,2,1"}}"""));
        // Placements are flattened to name, priority index and id list, and joined with #. full_a
        // has no idx_high_priority and gets -1, while full_b keeps its 1.
        Assert.Equal("full_a,-1,ca-app-pub-1;ca-app-pub-2#full_b,1,ca-app-pub-3", Profile.adCfPlacementFull);
        Assert.Equal("image1", Prefs.GetString("mem_df_full_img_id"));
        Assert.Equal("gift1", AdsHelper.Instance!.adsAdmobMy!.getGiftId());
        // Sent in seconds and held in milliseconds: 9 becomes 9000.
        Assert.Equal(9000, Profile.full2Deltatime);
        Assert.Equal("ca-app-pub-4", Prefs.GetString("mem_list_immirsive"));
        // The five tap numbers must arrive in the order in which they were sent, followed by true
        // for cf_ntfull_click. The check for cf_ntfbfull_click ends after its five numbers and
        // leaves the last argument open. The two lists run in opposite directions, so a mix-up
        // would be noticed.
        Assert.Contains("\"method\":\"setCfNtFull\",\"arguments\":[1,2,3,4,5,true]", DataFolder.ReadText("simulator.log"));
        Assert.Contains("\"method\":\"setCfNtFull\",\"arguments\":[5,4,3,2,1", DataFolder.ReadText("simulator.log"));
    }

    /// <summary>A bad value stops the import with one log line: values before it take effect, later ones are ignored.</summary>
    [Theory]
    [InlineData("ads_region_android", "[1,2]", false)]
    [InlineData("ads_region_android", """{"default":{"fullTotalOfday":"many"}}""", false)]
    [InlineData("ads_region_android", """{"default":null}""", false)]
    [InlineData("cf_ids_placement", """{"cf_full":{"full_a":{}}}""", false)]
    [InlineData("cf_game_promo_android", """{"games":[{"name":"no more"}]}""", false)]
    [InlineData("cf_lv_checkcon", "letters", true)]
    public void An_invalid_value_stops_the_import_but_earlier_values_still_apply(string key, string value, bool isLater)
    {
        var errors = new List<string>();
        // Log.Written is static, so the handler is attached just for the import and removed
        // afterwards. Errors from the start of the game are not counted.
        Log.Written += OnLogWritten;
        Receive((key, value), ("cf_count_open_checkcon", "4"), ("cf_adaudio_deltatime", "70"));
        Log.Written -= OnLogWritten;
        Assert.StartsWith("mysdk: fir ex=", Assert.Single(errors));
        // The importer's own reading order decides, not the order of the arguments above.
        // cf_lv_checkcon is read after cf_count_open_checkcon, so 4 is already stored when it
        // fails. The other bad keys are read earlier, and the preference stays unset, which gives
        // the fallback of 10.
        Assert.Equal(isLater ? 4 : 10, Prefs.GetInt("cf_count_open_checkcon", 10));
        // This key is read after all the bad ones, so 70 is not stored in any row and the fallback
        // of 90 comes back.
        Assert.Equal(90, Prefs.GetInt("cf_adaudio_deltatime", 90));

        void OnLogWritten(string level, string text)
        {
            if (level == "error") errors.Add(text);
        }
    }

    [Fact]
    public void Keys_of_other_data_and_huge_texts_are_ignored()
    {
        // A known balance makes it visible if the remote "99999" overwrites it.
        Prefs.SetInt("heart", 5);
        const string testKeys = """["heart","star_value","ABtestLevel","checkShowMinigames","cf_pack_show_menu","bonus_time_sys"]""";
        // cf_log_ab_test_key names the preferences that a test may set, but being listed is not
        // enough: heart and star_value are the player's own balances and stay as they were, while
        // the other four listed keys are stored. The ten million characters and the file: address
        // are dropped too, and the import still goes on to later keys.
        Receive(("cf_log_ab_test_key", testKeys), ("heart", "99999"), ("star_value", "99999"), ("ABtestLevel", "2"),
            ("checkShowMinigames", "1101"), ("cf_pack_show_menu", "2"), ("bonus_time_sys", "x"),
            ("cf_ads_placement", new string('x', 10_000_000)), ("cf_url_mylog", "file:///etc"), ("cf_time_reward", "60"));
        Assert.Equal(0, PlayerPrefsUtil.StarValue);
        Assert.Equal(2, PlayerPrefsUtil.ABtestLevel);
        Assert.Equal("1101", PlayerPrefsUtil.checkShowMinigames);
        Assert.Equal(5, Prefs.GetInt("heart"));
        Assert.Equal(2, Prefs.GetInt("cf_pack_show_menu"));
        Assert.Equal("x", Prefs.GetString("bonus_time_sys"));
        Assert.Equal("", Prefs.GetString("cf_ads_placement"));
        Assert.Equal("", Prefs.GetString("mem_url_log"));
        // One number is accepted here, although the usual value is a pair such as "60,120".
        Assert.Equal("60", Prefs.GetString("cf_time_reward"));
    }

    [Fact]
    public void Only_a_newer_update_is_offered_and_an_optional_one_again_only_after_30_hours()
    {
        const int off = 0, optional = 1, required = 2;
        // Version 17 is refused even as a required update and 18 is accepted, so the limit lies
        // between them. The calls build on each other: the optional offer is made once and then
        // held back, while a required one ignores the wait and comes each time.
        Assert.False(IsOffered(17, required));
        Assert.False(IsOffered(18, off));
        Assert.True(IsOffered(18, optional));
        Assert.False(IsOffered(18, optional));
        Assert.True(IsOffered(18, required));
        Assert.True(IsOffered(18, required));
        // A little more than 30 hours, so that the result does not depend on the exact boundary.
        host.SkipTime(TimeSpan.FromHours(30.1));
        Assert.True(IsOffered(18, optional));

        // Looks for the popup before closing it, because closing it is what lets the next call
        // start without one. The controller may be missing when nothing was offered, hence the ?.
        // operator.
        static bool IsOffered(int version, int status)
        {
            Receive(("cf_game_update_android", $$"""{"status":{{status}},"version":{{version}}}"""));
            var offer = Scenes.FindObject("PopupUpdate");
            SDKManager.Instance!.updateGameController?.onclickClose();
            return offer != null;
        }
    }

    [Fact]
    public void An_update_with_an_invalid_text_is_not_offered_at_the_next_start()
    {
        // The number in des is not a valid text. Status and version are valid and come before it,
        // yet neither may be stored: the whole offer has to be read before any part of it is
        // saved.
        Receive(("cf_game_update_android", """{"status":2,"version":18,"des":5}"""));
        Assert.False(Prefs.Has("update_ver"));
        Assert.False(Prefs.Has("update_status"));
    }

    /// <summary>
    /// A dictionary that acts as the remote service. Its tasks are already complete when returned,
    /// so waiting for them takes no time.
    /// </summary>
    sealed class Values : Dictionary<string, string>, IRemoteConfig
    {
        public Task<string> Fetch() => Task.FromResult("Success");
        public Task Activate() => Task.CompletedTask;
        /// <summary>
        /// The importer asks for many keys that a test does not supply. The indexer would throw for
        /// those, so they give an empty text instead.
        /// </summary>
        public string GetValue(string key) => this.GetValueOrDefault(key, "");
    }
}
