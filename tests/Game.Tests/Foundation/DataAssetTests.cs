namespace Game.Tests.Foundation;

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
    public void One_wrong_letter_in_a_table_ends_the_game_with_its_file_and_line(string row)
    {
        File.WriteAllText(Path.Combine(folder.FullName, "table.json"), $"[\n{row}\n]");
        Assert.Throws<InvalidDataException>(() => DataAssets.Load<Row[]>("table"));
        var told = Assert.Throws<InvalidDataException>(() => host.Step()).Message;
        Assert.Contains("assets/table.json, line 2,", told);
    }

    sealed class Row
    {
        public Color from = Color.White;
        public StackWay way = StackWay.Down;
    }
}
