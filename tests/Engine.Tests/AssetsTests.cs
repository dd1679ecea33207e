namespace Engine.Tests;

public sealed class AssetsTests : IDisposable
{
    readonly string assets = Assets.Root;
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose()
    {
        Assets.Root = assets;
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Saved numbers, such as that of the player's avatar, refer to this order.</summary>
    [Fact]
    public void Files_are_listed_in_the_order_in_which_people_count()
    {
        string[] expected = ["fox", "fox 2", "fox 09", "fox 10", "fox 10 b", "owl 1"];
        var art = Directory.CreateDirectory(Path.Combine(folder, "art")).FullName;
        foreach (var name in expected.Reverse()) File.WriteAllText(Path.Combine(art, name), "");
        Assets.Root = folder;
        Assert.Equal(expected.Select(static name => "art/" + name), Assets.FilesIn("art"));
    }
}
