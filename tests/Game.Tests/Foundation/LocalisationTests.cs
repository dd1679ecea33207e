using duzero.sdk;

namespace Game.Tests;

public sealed class LocalisationTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Changing_the_language_updates_every_text_and_keeps_its_values()
    {
        var canvas = UiBuilding.NewCanvas("ui", 0);
        var title = canvas.Ui("title").TextByKey("settings_title");
        var wait = canvas.Ui("wait", y: 50).TextByKey("minutes_x", values: 7);
        host.Step();
        Assert.Equal("Settings", TextOf(title));
        Assert.Equal("7 mins", TextOf(wait));
        Assert.Equal(50, wait.Rect.AnchoredPosition.Y);

        MutilLanguage.Instance().setLang("vi");
        Assert.Equal("Cài đặt", TextOf(title));
        Assert.Equal("7 phút", TextOf(wait));
        Assert.Equal(53, wait.Rect.AnchoredPosition.Y);

        var copy = wait.Clone(wait.Parent);
        host.Step();
        Assert.Equal("7 phút", TextOf(copy));
        Assert.Equal(53, copy.Rect.AnchoredPosition.Y);

        MutilLanguage.Instance().setLang("xx");
        Assert.Equal("Settings", TextOf(title));
        Assert.Equal("7 mins", TextOf(wait));
        Assert.Equal(50, wait.Rect.AnchoredPosition.Y);
    }

    [Fact]
    public void A_text_that_a_language_lacks_is_shown_in_English()
    {
        var folder = Directory.CreateTempSubdirectory();
        Directory.CreateDirectory(Path.Combine(folder.FullName, "Langs"));
        File.WriteAllText(Path.Combine(folder.FullName, "Langs/default.json"), """{ "one": "one", "two": "two" }""");
        File.WriteAllText(Path.Combine(folder.FullName, "Langs/de.json"), """{ "one": "eins" }""");
        File.WriteAllText(Path.Combine(folder.FullName, "Langs/fr.json"), "{}");

        var assets = Assets.Root;
        Assets.Root = folder.FullName;
        try
        {
            MutilLanguage.Instance().setLang("de");
            Assert.Equal("eins", MutilLanguage.getStringWithKeyNormal("one"));
            Assert.Equal("two", MutilLanguage.getStringWithKeyNormal("two"));
            MutilLanguage.Instance().setLang("fr");
            Assert.Equal("one", MutilLanguage.getStringWithKeyNormal("one"));
        }
        finally
        {
            Assets.Root = assets;
            folder.Delete(recursive: true);
        }
    }

    [Theory]
    [InlineData(StateCapText.None, "aBcD")]
    [InlineData(StateCapText.FirstCap, "ABcD")]
    [InlineData(StateCapText.FirstCapOnly, "Abcd")]
    [InlineData(StateCapText.AllCap, "ABCD")]
    [InlineData(StateCapText.AllLow, "abcd")]
    public void An_unknown_text_gets_the_requested_casing_but_no_values(StateCapText casing, string expected) =>
        Assert.Equal(expected, MutilLanguage.getStringWithKey("unknown", casing, FormatText.F_Int, 3, "aBcD"));

    [Theory]
    [InlineData("us", "en")]
    [InlineData("GB", "cy")]
    [InlineData("in", "gu")]
    [InlineData("??", "default")]
    [InlineData("", "default")]
    public void A_country_code_determines_the_language(string country, string language) =>
        Assert.Equal(language, CountryCodeUtil.getLanguageCodeFromCountryCode(country));

    static string TextOf(SceneObject o) => o.Get<Label>().Text;
}
