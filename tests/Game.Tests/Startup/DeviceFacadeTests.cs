using System.Text.Json;
using duzero.sdk;
using Platform;
using Simulator;

namespace Game.Tests;

public sealed class DeviceFacadeTests
{
    static string[] ArgumentsOf(string method) => DataFolder.ReadText("simulator.log")!.Trim().Split('\n')
        .Select(line => JsonDocument.Parse(line).RootElement)
        .Where(call => call.GetProperty("method").GetString() == method)
        .Select(call => call.GetProperty("arguments").GetRawText())
        .ToArray();

    static GameHelper Start(string script = "{}")
    {
        DataFolder.WriteText("simulator.json", script);
        Simulation.Install();
        new SceneObject("AdsProcessCB").Add<AdsProcessCB>();
        new SceneObject("FIRhelper").Add<FIRhelper>();
        return new SceneObject("GameHelper").Add<GameHelper>();
    }

    [Theory]
    [InlineData("""{ "phone": { "country": "VN", "isAtHome": false } }""", "vn", 1, 0)]
    [InlineData("""{ "phone": { "country": "de", "isAtHome": true } }""", "de", 1, 1)]
    [InlineData("""{ "phone": { "country": "de" } }""", "de", 0, 1)]
    public void The_country_is_detected_at_the_first_start_and_saved_once_the_phone_reports_it(string script, string country, int home,
        int homeCheckCount)
    {
        using var host = new HeadlessHost();
        var phone = Start(script);
        host.Step();
        Assert.Equal(country, phone.countryCode);
        Assert.Equal(home, GameHelper.getFlagVn());
        Assert.Equal("", Prefs.GetString("mem_countryCode"));
        Assert.Equal(homeCheckCount, ArgumentsOf("isVn").Length);
        host.Run(0.5f);
        Assert.Equal(country, Prefs.GetString("mem_countryCode"));
    }

    [Fact]
    public void A_zeroed_advertising_id_is_ignored_and_requested_again()
    {
        using var host = new HeadlessHost();
        Prefs.SetString("key_ads_identify", "00000000-0000-0000-0000-000000000000");
        var phone = Start();
        Assert.Equal("", phone.AdsIdentify);
        host.Run(0.5f);
        Assert.Equal(Prefs.GetString("key_ads_identify"), phone.AdsIdentify);
        Assert.False(phone.AdsIdentify.StartsWith("0000000"));
    }

    [Fact]
    public void Vibration_follows_its_setting()
    {
        using var host = new HeadlessHost();
        var phone = Start();
        phone.Vibrate(Type_vibreate.Vib_Light);
        phone.Vibrate(Type_vibreate.Vib_Error);
        GameHelper.ChangeSettingVibrate(false);
        phone.Vibrate(Type_vibreate.Vib_Max);
        Assert.Equal(["""["activity",70,40]""", """["activity",-1,70]"""], ArgumentsOf("vibrate"));
    }

    [Fact]
    public void The_consent_form_is_requested_only_once_per_run()
    {
        using var host = new HeadlessHost();
        Start();
        var notShown = 0;
        GameAdsHelperBridge.CBRequestGDPR += (state, text) =>
        {
            if (state == 0 && text == "0") notShown++;
        };
        Assert.True(GameHelper.showCMP());
        Assert.False(GameHelper.showCMP());
        Assert.Equal(1, notShown);
        Assert.Single(ArgumentsOf("ShowconsentCMP"));
    }

    [Theory]
    [InlineData("https://example.org/a", true)]
    [InlineData("market://details?id=a.b", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("calc.exe", false)]
    [InlineData("", false)]
    public void Only_web_and_store_pages_are_opened(string address, bool opens)
    {
        using var host = new HeadlessHost();
        var phone = Start();
        Uri? opened = null;
        Links.Open = uri => opened = uri;
        phone.gotoLink(address);
        Assert.Equal(opens, opened != null);
    }

    [Fact]
    public void A_reminder_appears_when_it_is_due_unless_it_is_cancelled()
    {
        using var host = new HeadlessHost();
        Start();
        GameHelper.pushNotify(30, "Come back", "The cake is ready");
        GameHelper.cancelNoti(GameHelper.pushNotify(20, "Never", "seen").ToString());
        Assert.Equal("""["activity","Come back","The cake is ready",30]""", ArgumentsOf("pushNoti")[0]);
        Assert.False(host.RunUntil(() => Scenes.FindObject("PhoneNotice") != null, 29));
        Assert.True(host.RunUntil(() => Scenes.FindObject("PhoneNotice") != null, 2));
    }
}
