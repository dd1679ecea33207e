/// <summary>What stands in the sound folder: the pieces of music by name, every other file being an effect.</summary>
public static class SoundNames
{
    const string Folder = "sound";

    public static readonly string[] Music =
        ["BGMain", "BGM", "BGFishing", "BGSlashFish", "songPimbrelSound", "Stretch", "CowLifting", "SplashJingle"];

    public static IEnumerable<string> Effects => Assets.InFolder(Folder).Where(static path => path.EndsWith(".ogg", StringComparison.Ordinal)).Select(static path => Path.GetFileNameWithoutExtension(path)!).Except(Music);
}
