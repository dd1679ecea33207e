using System.Text.RegularExpressions;
using duzero.sdk;

namespace Game.Tests;

public sealed class SpriteTableTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Every_kind_of_resource_has_a_name_and_a_drawing()
    {
        var table = DB_SpriteResourceSO.Instance;
        foreach (var type in Enum.GetValues<RES_type>())
        {
            var key = new DataTypeResource(type);
            table.GetSprite(key, out var icon, out var bg);
            Assert.False(string.IsNullOrEmpty(table.GetNameResource(key)), $"{type} has no name");
            Assert.True(icon != null && bg != null, $"{type} has no pictures");
        }
        Assert.All(table.icon.Concat(table.bg), s => Assert.True(Assets.Has(s.Path + ".svg"), s.Path));
    }

    [Fact]
    public void An_unknown_resource_has_no_icon_but_an_index_is_limited_to_the_table()
    {
        var table = DB_SpriteResourceSO.Instance;
        Assert.Null(table.GetIcon(new DataTypeResource(RES_type.GOLD, 99)));
        Assert.Equal(table.icon[0], table.GetIcon(-5));
        Assert.Equal(table.icon[^1], table.GetIcon(1000));
    }

    /// <summary>The game shows a checkerboard in place of a missing drawing.</summary>
    [Fact]
    public void Every_drawing_used_in_a_table_or_the_code_exists()
    {
        var files = Directory.GetFiles(Assets.Root, "*.json", SearchOption.AllDirectories)
            .Concat(Directory.GetFiles(LanguageFileTests.SourceFolder(), "*.cs", SearchOption.AllDirectories));
        var used = files.SelectMany(static file => Regex.Matches(File.ReadAllText(file), "\"(art/[^\"#{]*\\w)[\"#]"))
            .Select(static m => m.Groups[1].Value);
        Assert.All(used.Distinct(), static name => Assert.True(Assets.Has(name + ".svg") || Assets.FilesIn(name).Count > 0, name));
    }

    [Theory]
    [InlineData("art/ui")]
    [InlineData("art/merge")]
    public void Every_border_belongs_to_a_drawing(string folder) =>
        Assert.All(DataAssets.Load<Dictionary<string, float[]>>(folder + "/borders").Keys,
            name => Assert.True(Assets.Has($"{folder}/{name}.svg"), name));

    [Fact]
    public void The_first_of_two_rows_with_the_same_key_is_used()
    {
        var errors = new List<string>();
        void OnLogWritten(string level, string text) => errors.Add(text);
        Log.Written += OnLogWritten;
        var ticket = new DataTypeResource(RES_type.TICKET);
        var table = new DB_SpriteResourceSO { matchTypeId = [new() { type = ticket, idIcon = 1 }, new() { type = ticket, idIcon = 2 }] };
        table.Initialize();
        Log.Written -= OnLogWritten;
        Assert.Equal(1, table.dicSpriteResource["TICKET_0"].idIcon);
        Assert.Equal(["Check Error : Has key TICKET_0 in DB_SpriteResourceSO index 1"], errors);
        Assert.Null(table.GetIcon(ticket));
    }
}
