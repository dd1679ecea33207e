using System.Diagnostics;
using System.Text.Json;

/// <summary>Plays all tries. The game keeps its state in statics, so parallel tries need separate processes.</summary>
static class TrialRunner
{
    public static List<Outcome> Play(IGame game, Options options, string[] arguments)
    {
        if (options.Part is { } part)
        {
            foreach (var outcome in PlayPart(game, options, part)) Console.WriteLine(JsonSerializer.Serialize(outcome));
            return [];
        }
        if (options.Processes == 1) return [.. PlayPart(game, options, 0)];
        // --part is the first option, so that a child process always recognises itself and never starts others.
        var parts = Enumerable.Range(0, options.Processes)
            .Select(i => Start([arguments[0], "--part", $"{i}", .. arguments[1..]])).ToList();
        // All outputs are read at the same time, so that no process has to wait for another.
        var readings = parts.ConvertAll(ReadAll);
        return [.. readings.SelectMany(static reading => reading.Result)];
    }

    static IEnumerable<Outcome> PlayPart(IGame game, Options options, int part)
    {
        var index = 0;
        foreach (var playedCase in options.CasesOf(game))
        {
            foreach (var player in options.Players)
            {
                for (var number = 1; number <= options.Runs; number++)
                {
                    var isInPart = index % options.Processes == part;
                    index++;
                    if (!isInPart || (options.Only is { } only && only != number)) continue;
                    using var trial = new Trial(player, playedCase, number, options.Seed, options.Film, options.Keep, options.Fps);
                    game.Play(trial);
                    yield return new Outcome(playedCase, player.Name, trial.Findings);
                }
            }
        }
    }

    static Process Start(string[] arguments) =>
        Process.Start(new ProcessStartInfo(Environment.ProcessPath!, arguments) { RedirectStandardOutput = true })!;

    static async Task<List<Outcome>> ReadAll(Process part)
    {
        var outcomes = new List<Outcome>();
        while (await part.StandardOutput.ReadLineAsync() is { } line) outcomes.Add(JsonSerializer.Deserialize<Outcome>(line)!);
        await part.WaitForExitAsync();
        return part.ExitCode == 0 ? outcomes : throw new InvalidOperationException("a child process failed");
    }
}
