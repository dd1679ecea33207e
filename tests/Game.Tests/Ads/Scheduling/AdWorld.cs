using duzero.sdk;
using Simulator;

namespace Game.Tests;

/// <summary>The ad scheduler on its own, already started, with scripted networks.</summary>
sealed class AdWorld : IDisposable
{
    public readonly HeadlessHost Host = new();
    public readonly AdsHelper Ads;

    /// <summary>The main network.</summary>
    public readonly ScriptedNetwork Main;

    /// <summary>The main network's low-floor interstitial.</summary>
    public readonly ScriptedNetwork Low;

    /// <summary>One of the two mediations.</summary>
    public readonly ScriptedNetwork Mediation;
    public readonly List<AD_State> States = [];

    public AdWorld(params (string Key, int Value)[] settings)
    {
        Simulation.Install();
        foreach (var (key, value) in settings) Prefs.SetInt(key, value);
        var queue = new SceneObject("queue") { RunsWhileSuspended = true };
        queue.Add<AdsProcessCB>();
        Main = Network(AdCode.AdMob);
        Low = Network(AdCode.LowFloor);
        Mediation = Network(AdCode.LevelPlay);
        Ads = new SceneObject("ads").Add(new AdsHelper { adsAdmobMy = Main, adsAdmobMyLower = Low, adsIron = Mediation });
        Host.Run(0.5f);
        foreach (var network in new[] { Main, Low, Mediation }) network.Calls.Clear();
    }

    /// <summary>All reported states, without their prefix "AD_".</summary>
    public string StateNames => string.Join(' ', States.Select(state => state.ToString()[3..]));

    public void Dispose() => Host.Dispose();

    public bool ShowFull(string placement = "win", int level = 99, int losses = 0, int onPlaying = 0, bool counts = true,
        bool checkGap = true, bool second = true) =>
        Ads.showFull(placement, level, losses, 0, onPlaying, isWaitAd: false, isHideBtClose: true, counts, States.Add, checkGap, second);

    public int ShowGift(string placement = "revive") =>
        Ads.showGift(placement, 1, isShowWait: false, States.Add, isHideBtClose: false, isAllowShow2: true,
            isautoClosentfullwhenClick: true);

    static ScriptedNetwork Network(int code) => new SceneObject("network " + code).Add(new ScriptedNetwork { adsType = code });
}
