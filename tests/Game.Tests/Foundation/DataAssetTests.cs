namespace Game.Tests;

public sealed class DataAssetTests : IDisposable
{
    readonly string assets = Assets.Root;
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();
    readonly HeadlessHost host = new();

    public DataAssetTests() => Assets.Root = folder.FullName;

    public void Dispose()
    {
        Assets.Root = assets;
        host.Dispose();
        folder.Delete(recursive: true);
    }

    [Theory]
    [InlineData("""{ "from"; "#FFFFFF" }""")]
    [InlineData("""{ "form": "#FFFFFF" }""")]
    [InlineData("""{ "from": "#FFFFFG" }""")]
    [InlineData("""{ "way": "Dwon" }""")]
    public void A_mistake_in_a_table_ends_the_game_with_an_error_that_names_file_and_line(string row)
    {
        File.WriteAllText(Path.Combine(folder.FullName, "table.json"), $"[\n{row}\n]");
        Assert.Throws<InvalidDataException>(() => DataAssets.Load<Row[]>("table"));
        var message = Assert.Throws<InvalidDataException>(() => host.Step()).Message;
        Assert.Contains("assets/table.json, line 2,", message);
    }

    [Fact]
    public void A_missing_table_ends_the_game_with_an_error_that_names_it()
    {
        Assert.Throws<InvalidDataException>(() => DataAssets.Load<Row[]>("table"));
        Assert.Contains("assets/table.json", Assert.Throws<InvalidDataException>(() => host.Step()).Message);
    }

    [Theory]
    [InlineData("""{ "one": "one }""", "de.json can't be read. Error: 'Lexical error ocurred' at line 1")]
    [InlineData("""{ "one": 1 }   """, "In assets/Langs/de.json, \"one\" isn't a string")]
    public void A_mistake_in_a_language_file_ends_the_game_with_an_error_that_locates_it(string texts, string message)
    {
        Directory.CreateDirectory(Path.Combine(folder.FullName, "Langs"));
        File.WriteAllText(Path.Combine(folder.FullName, "Langs/default.json"), """{ "one": "one" }""");
        File.WriteAllText(Path.Combine(folder.FullName, "Langs/de.json"), texts);
        Assert.Throws<InvalidDataException>(() => MutilLanguage.Instance().setLang("de"));
        Assert.Contains(message, Assert.Throws<InvalidDataException>(() => host.Step()).Message);
    }

    sealed class Row
    {
        public Color from = Color.White;
        public StackLayout way = StackLayout.Down;
    }
}
