using System.Diagnostics;

// Makes the levels of the merge game from a seed, and lets a scripted player set their limits.
// dotnet run -c Release --project tools/MergeLevels -- [first] [last] [processes]
const int Seed = 7;

Log.OnlyErrors = true;
var first = args.Length > 0 ? int.Parse(args[0]) : 1;
var last = args.Length > 1 ? int.Parse(args[1]) : DataLevelExtractor.MAX_LEVEL;
var processes = args.Length > 2 ? int.Parse(args[2]) : 2;
if (args.Length < 4)
{
    // The game lives in statics, so what runs at the same time are processes of their own.
    LevelFiles.WriteOrder();
    var parts = Enumerable.Range(0, processes).Select(part => Process.Start(Environment.ProcessPath!, [$"{first}", $"{last}", $"{processes}", $"{part}"])).ToList();
    foreach (var part in parts) part.WaitForExit();
    return parts.Exists(static part => part.ExitCode != 0) ? 1 : 0;
}
foreach (var plan in Schedule.All(Seed).Where(plan => plan.Level >= first && plan.Level <= last && plan.Level % processes == int.Parse(args[3])))
{
    var (data, share) = Openings.Of(plan.Level) is { } opening ? (opening, 1) : new Tuner(plan, Seed).Tune();
    LevelFiles.Write(data);
    Console.WriteLine($"{plan.Level,3}  {string.Join('+', plan.Things),-22} {plan.Limit,-6} {share:0%} (wanted {plan.Share:0%})");
}
return 0;
