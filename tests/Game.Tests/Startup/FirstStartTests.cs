using duzero.sdk;
using Simulator;

public class FirstStartTests
{
    readonly string folder = Path.Combine(Path.GetTempPath(), "pimbrel-start-" + Guid.NewGuid().ToString("N"));

    HeadlessHost Start(DateTimeOffset? at = null) => new(Simulation.Setup, folder, at);

    [Fact]
    public void The_splash_leads_into_the_hub_and_its_bar_never_goes_back()
    {
        using var host = Start();
        var percent = 0;
        var hubShown = 0f;
        host.RunUntil(() =>
        {
            if (Scenes.FindObject("PopupSplashLoading/Bar/Percent") is not { } text) return Scenes.Current == HubScene.Name;
            var next = int.Parse(text.Get<Label>()!.Text.TrimEnd('%'));
            Assert.True(next >= percent, $"{percent} % became {next} %");
            percent = next;
            if (Scenes.Current != HubScene.Name) hubShown = (float)Time.Now;
            return false;
        }, 20);

        Assert.Equal(HubScene.Name, Scenes.Current);
        Assert.Equal(100, percent);
        Assert.InRange(hubShown, 5, 6.5f);
        Assert.InRange(Time.Now, 6, 7.5);
    }
}
