using duzero.sdk;
using Simulator;

public class AudioAdTests
{
    [Fact]
    public void Services_take_turns_with_a_pause_between()
    {
        using var host = new HeadlessHost();
        Simulation.Install();
        Prefs.SetInt("count_full_4_point", 1);
        SceneObject.Build("services", null, services =>
        {
            services.Service<AdsProcessCB>();
            BaseAdAudio[] audio = [services.Service<OdeeoAd>(), services.Service<AudiomobAd>()];
            services.Service<AdAudioHelper>(a => a.listAdRes = [.. audio]);
        });
        SceneObject slot = null!;
        var screen = UiBuilding.NewCanvas("screen", 0, s => slot = s.Ui("slot"));
        host.Run(1);

        string Ask()
        {
            AdAudioHelper.show(screen.Get<Canvas>(), slot.Rect);
            host.Run(2);
            var what = slot.Find("AudioAd") is not { } ad ? "none" : ad.Find("Skip") == null ? "icon" : "card";
            host.Run(6);
            return what;
        }

        Assert.Equal(["icon", "none"], [Ask(), Ask()]);
        var heard = new List<string>();
        for (var i = 0; i < 3; i++)
        {
            host.SkipTime(TimeSpan.FromSeconds(90));
            heard.Add(Ask());
        }
        Assert.Equal(["card", "icon", "icon"], heard);
    }
}
