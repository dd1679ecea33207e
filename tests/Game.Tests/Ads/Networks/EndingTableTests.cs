using duzero.sdk;
using static duzero.sdk.AdCode;

namespace Game.Tests;

/// <summary>Every request ends exactly once, whatever the plug-in does: checked for every network and kind of ad.</summary>
public sealed class EndingTableTests
{
    static readonly (string Rule, string Answer)[] loads =
    [
        ("", "LOAD_OK"),
        (""" "load": "noFill" """, "LOAD_FAIL"),
        (""" "load": "silent" """, "LOAD_FAIL"),
        (""" "load": "noFill", "doubled": ["loadFailed"] """, "LOAD_FAIL"),
        (""" "doubled": ["loaded"] """, "LOAD_OK"),
        (""" "loadMs": 20000 """, "LOAD_OK"),
    ];

    /// <summary>A rewarded ad also reports its reward, right before its last state.</summary>
    static readonly (string Rule, string Answers, string Reward)[] shows =
    [
        (""" "closeMs": 3100 """, "SHOW CLOSE", "OK"),
        (""" "closeMs": 1000 """, "SHOW CLOSE", "FAIL"),
        (""" "closeMs": 3100, "reward": "afterClose" """, "SHOW CLOSE", "OK"),
        (""" "closeMs": 3100, "reward": "never" """, "SHOW CLOSE", "FAIL"),
        (""" "closeMs": 3100, "clickMs": 500 """, "SHOW CLOSE", "OK"),
        (""" "closeMs": 3100, "delayMs": 300 """, "SHOW CLOSE", "OK"),
        (""" "closeMs": 3100, "doubled": ["rewarded", "dismissed"] """, "SHOW CLOSE", "OK"),
        (""" "closeMs": 3100, "lost": ["showed"] """, "CLOSE", "OK"),
        (""" "show": "acceptThenFail", "doubled": ["showFailed"] """, "SHOW_FAIL", "FAIL"),
    ];

    /// <summary>Networks, each with a kind of ad that it supports.</summary>
    public static TheoryData<int, string> Kinds => new()
    {
        { AdMob, "Interstitial" }, { AdMob, "NativeFull" }, { AdMob, "NativeIconFull" }, { AdMob, "OpenAd" }, { AdMob, "Rewarded" },
        { AdMob, "RewardedInterstitial" }, { AdMob, "RewardedAsInterstitial" },
        { Meta, "NativeFull" }, { Meta, "NativeIconFull" },
        { LevelPlay, "Interstitial" }, { LevelPlay, "Rewarded" },
        { MyTarget, "Interstitial" }, { MyTarget, "Rewarded" },
        { Yandex, "Interstitial" }, { Yandex, "Rewarded" },
        { LowFloor, "Interstitial" },
        { MaxNative, "NativeFull" }, { MaxNative, "OpenAd" },
    };

    [Theory]
    [MemberData(nameof(Kinds))]
    public void Every_request_ends_exactly_once(int code, string kind)
    {
        using var game = new NetworkGame();
        var network = NetworkGame.Ads.getAdsFromId(code)!;
        var format = NetworkGame.Format(kind);
        var paysReward = kind.StartsWith("Rewarded", StringComparison.Ordinal);

        foreach (var (rule, answer) in loads)
        {
            Assert.Equal(answer, StatesAfter(rule, 130, callback => format.Load(network, "full_win", callback)));
            Assert.Equal(answer == "LOAD_OK" ? 1 : 0, format.Loaded(network, "full_win"));
            ShowAll();
        }
        foreach (var (rule, answers, reward) in shows)
        {
            Assert.Equal("LOAD_OK", StatesAfter("", 2, callback => format.Load(network, "full_win", callback)));
            Assert.Equal(WithReward(answers, reward),
                StatesAfter(rule, 8, callback => Assert.True(format.Show(network, NetworkGame.Show, callback))));
            Assert.False(MainLoop.IsSuspended);
        }

        // Neither a lost close callback nor a refused show may block the next ad.
        StatesAfter("", 2, callback => format.Load(network, "full_win", callback));
        Assert.Equal("SHOW",
            StatesAfter(""" "closeMs": 1000, "lost": ["dismissed"] """, 15, callback => format.Show(network, NetworkGame.Show, callback)));

        StatesAfter("", 2, callback => format.Load(network, "full_win", callback));
        var accepted = false;
        var refused = StatesAfter(""" "show": "refuse" """, 2, callback => accepted = format.Show(network, NetworkGame.Show, callback));
        Assert.Equal(accepted ? WithReward("SHOW_FAIL", "FAIL") : "", refused);

        // A request is answered even if an ad is already loaded, or being loaded.
        Assert.Equal("LOAD_OK", StatesAfter("", 2, callback => format.Load(network, "full_win", callback)));
        Assert.Equal("LOAD_OK", StatesAfter("", 2, callback => format.Load(network, "full_win", callback)));
        network.clearCurrFull("full_win");
        network.clearCurrGift("full_win");
        Assert.Equal("LOAD_OK LOAD_OK", StatesAfter("", 2, callback =>
        {
            format.Load(network, "full_win", callback);
            format.Load(network, "full_win", callback);
        }));
        ShowAll();

        void ShowAll()
        {
            while (format.Loaded(network, "full_win") > 0)
            {
                Assert.Equal(WithReward("SHOW CLOSE", "FAIL"),
                    StatesAfter(""" "closeMs": 100 """, 4, callback => Assert.True(format.Show(network, NetworkGame.Show, callback))));
            }
        }

        string WithReward(string answers, string reward)
        {
            if (!paysReward) return answers;
            var states = answers.Split(' ');
            return string.Join(' ', [.. states[..^1], "REWARD_" + reward, states[^1]]);
        }

        string StatesAfter(string rule, float seconds, Action<AdCallBack> request)
        {
            var reported = new List<string>();
            NetworkGame.Script(rule == "" ? "" : $"{{{rule}}}");
            request(state => reported.Add(state.ToString()["AD_".Length..]));
            game.Host.Run(seconds);
            return string.Join(' ', reported);
        }
    }
}
