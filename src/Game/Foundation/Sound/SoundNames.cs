namespace Foundation;

/// <summary>The files in the sound folder: music is listed by name, all others are effects.</summary>
public static class SoundNames
{
    const string Folder = "sound";

    public static readonly string[] Music =
        ["BGMain", "BGM", "BGFishing", "BGSlashFish", "songPimbrelSound", "Stretch", "CowLifting", "SplashJingle"];

    public static IEnumerable<string> Effects => All.Except(Music);

    public static IEnumerable<string> All =>
        Assets.FilesIn(Folder).Where(static path => path.EndsWith(".ogg", StringComparison.Ordinal))
            .Select(Path.GetFileNameWithoutExtension)!;
}
