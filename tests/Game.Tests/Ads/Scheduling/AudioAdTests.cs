using duzero.sdk;
using Simulator;
using Startup;

namespace Game.Tests;

public sealed class AudioAdTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly SceneObject game, slot;

    public AudioAdTests()
    {
        Simulation.Install();
        Prefs.SetInt("count_full_4_point", 1);
        SoundObjects.Build();
        SceneObject.Build("services", null, static services =>
        {
            services.Service<AdsProcessCB>();
            BaseAdAudio[] audio = [services.Service<OdeeoAd>(), services.Service<AudiomobAd>()];
            services.Service<AdAudioHelper>(a => a.listAdRes = [.. audio]);
        });
        game = UiBuilding.NewCanvas("game", 0);
        slot = game.Ui("slot");
        host.Run(1);
    }

    public void Dispose() => host.Dispose();

    string ShowAd()
    {
        AdAudioHelper.show(game.GetOrNull<Canvas>(), slot.RectOrNull);
        host.Run(2);
        if (slot.Find("AudioAd") is not { } ad) return "none";
        return ad.Find("Skip") == null ? "icon" : "card";
    }

    [Fact]
    public void Audio_ad_services_take_turns_with_a_pause_in_between()
    {
        // By default, the service with the icon has two of three turns, and the pause takes 90 seconds.
        var results = new List<string> { ShowAd() };
        host.Run(6);
        results.Add(ShowAd());
        for (var i = 0; i < 3; i++)
        {
            host.SkipTime(TimeSpan.FromSeconds(90));
            results.Add(ShowAd());
            host.Run(6);
        }
        Assert.Equal(["icon", "none", "card", "icon", "icon"], results);
    }

    [Fact]
    public void Audio_ads_need_sound_and_stop_when_it_is_switched_off()
    {
        SoundManager.Instance.OffSound();
        Assert.Equal("none", ShowAd());
        SoundManager.Instance.OnSound();
        Assert.Equal("icon", ShowAd());
        SoundManager.Instance.OffSound();
        host.Run(0.1f);
        Assert.Null(slot.Find("AudioAd"));
    }

    [Fact]
    public void An_audio_ad_lowers_the_music_and_ends_with_its_game()
    {
        Assert.Equal("icon", ShowAd());
        Assert.InRange(Audio.MusicVolume, 0.01f, 0.2f);
        game.Destroy();
        host.Run(1);
        Assert.Equal(1, Audio.MusicVolume);
    }

    [Fact]
    public void An_audio_ad_ends_and_the_music_returns_when_its_game_is_paused()
    {
        Assert.Equal("icon", ShowAd());
        MainLoop.PausedWorld = game;
        host.Run(1);
        Assert.Equal(1, Audio.MusicVolume);
        Assert.Null(slot.Find("AudioAd"));
    }

    [Fact]
    public void No_audio_ad_starts_if_its_game_was_closed_while_the_ad_was_loading()
    {
        AdAudioHelper.show(game.GetOrNull<Canvas>(), slot.RectOrNull);
        host.Run(0.5f);
        game.Destroy();
        host.Run(3);
        Assert.Equal(1, Audio.MusicVolume);
        Assert.Null(Scenes.Find<AudioAdView>());
    }
}
