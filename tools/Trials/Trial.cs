/// <summary>One try by one player: the running game, the player's random numbers and errors, and the results.</summary>
sealed class Trial(Player player, string playedCase, int number, int seed, Film? film, string? keepFolder = null, int fps = 0) : IDisposable
{
    const float EndingSeconds = 4;

    HeadlessHost? host;

    public Player Player => player;

    /// <summary>Factor on the player's timing errors; above 1 for somebody who plays a game for the first time.</summary>
    public float ErrorFactor { get; set; } = 1;

    /// <summary>Duration of the current frame in seconds.</summary>
    public static float FrameSeconds => Time.UnscaledDelta;

    /// <summary>Random numbers for the player's decisions.</summary>
    public Random Random { get; } = new(SeedOf(seed, number, use: 1));

    public int Number => number;
    public string Case => playedCase;
    public List<Finding> Findings { get; } = [];

    /// <summary>Returns whether the topmost popup accepts taps yet; with slow frames, it needs longer.</summary>
    public static bool IsPopupReady() => PopupRoot.Top?.Window.GetOrNull<Group>() is not { TakesPointers: false };

    /// <summary>Starts the game in a fresh data folder. Its random numbers depend only on the seed and the number of the try.</summary>
    public HeadlessHost Open(GameSetup game)
    {
        host?.Dispose();
        host = SimulateFrameRate(new HeadlessHost(game, seed: SeedOf(seed, number, use: 2)));
        film?.Record(host, $"{playedCase}-{player.Name}-{number}");
        return host;
    }

    /// <summary>Starts the game again with a player's existing data folder.</summary>
    public HeadlessHost Reopen(GameSetup game, string folder, DateTimeOffset start) =>
        host = SimulateFrameRate(new HeadlessHost(game, folder, start, SeedOf(seed, number, use: (int)start.ToUnixTimeSeconds())));

    /// <summary>When filming, keeps the game running for a few seconds after the end.</summary>
    public void FilmEnding()
    {
        if (film != null) host!.Run(EndingSeconds);
    }

    /// <summary>Copies a player's data folder if --keep was given.</summary>
    public void Keep(string folder, string name)
    {
        if (keepFolder == null) return;
        var copy = Path.Combine(keepFolder, $"{player.Name}-{number}-{name}");
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
        {
            var target = Path.Combine(copy, Path.GetRelativePath(folder, file));
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(file, target, overwrite: true);
        }
    }

    /// <summary>Returns a random timing error in seconds; negative is too early.</summary>
    public float TimingError() => ErrorFactor * player.TimingDeviation * Normal() - player.Haste;

    /// <summary>Returns a random aiming error in units.</summary>
    public Vector2 AimingError() => player.AimingDeviation * new Vector2(Normal(), Normal());

    /// <summary>Reports a measured value; the table shows its quartiles.</summary>
    public void Measure(string name, float value) => Findings.Add(new Finding(name, value, 0));

    /// <summary>Reports how many times out of a total something happened; the table shows the percentage.</summary>
    public void AddRate(string name, int times, int of) => Findings.Add(new Finding(name, times, of));

    public void AddRate(string name, bool happened) => AddRate(name, happened ? 1 : 0, 1);

    public void Dispose() => host?.Dispose();

    HeadlessHost SimulateFrameRate(HeadlessHost newHost)
    {
        const float stall = 0.3f, secondsBetweenStalls = 10;
        if (fps == 0) return newHost;
        var frameRandom = new Random(SeedOf(seed, number, use: 3));
        newHost.GetFrameLength = () =>
        {
            var isStalled = frameRandom.NextSingle() * fps * secondsBetweenStalls < 1;
            return isStalled ? stall : (0.5f + frameRandom.NextSingle()) / fps;
        };
        return newHost;
    }

    // Similar seeds give similar first numbers, so spread them far apart.
    static int SeedOf(int seed, int number, int use) => unchecked((seed * 7919 + number * 3 + use) * -1640531535);

    float Normal() => MathF.Sqrt(-2 * MathF.Log(1 - Random.NextSingle())) * MathF.Cos(MathF.Tau * Random.NextSingle());
}
