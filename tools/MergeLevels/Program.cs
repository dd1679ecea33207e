using System.Diagnostics;

// Makes the levels of the merge game from a seed, and lets a scripted player set their limits.
// dotnet run -c Release --project tools/MergeLevels -- [first] [last] [processes] [limits]
// "limits" keeps the layouts and measures only their limits anew, as after a change of the rules.
const int Seed = 7;

Log.OnlyErrors = true;
var onlyLimits = args.Contains("limits");
var numbers = args.Where(static word => word != "limits").Select(int.Parse).ToArray();
var first = numbers.Length > 0 ? numbers[0] : 1;
var last = numbers.Length > 1 ? numbers[1] : DataLevelExtractor.MAX_LEVEL;
var processes = numbers.Length > 2 ? numbers[2] : 2;
if (numbers.Length < 4)
{
    // The game lives in statics, so what runs at the same time are processes of their own.
    LevelFiles.WriteOrder();
    var parts = Enumerable.Range(0, processes).Select(part => Process.Start(Environment.ProcessPath!, [$"{first}", $"{last}", $"{processes}", $"{part}", .. onlyLimits ? ["limits"] : Array.Empty<string>()])).ToList();
    foreach (var part in parts) part.WaitForExit();
    return parts.Exists(static part => part.ExitCode != 0) ? 1 : 0;
}
foreach (var plan in Schedule.All(Seed).Where(plan => plan.Level >= first && plan.Level <= last && plan.Level % processes == numbers[3]))
{
    if (onlyLimits && !LevelFiles.Read(plan.Level).IsLimited()) continue;
    var (data, share) = onlyLimits ? new Tuner(plan, Seed).MeasureLimit(LevelFiles.Read(plan.Level)) : Openings.Of(plan.Level) is { } opening ? (opening, 1) : new Tuner(plan, Seed).Tune();
    LevelFiles.Write(data);
    Console.WriteLine($"{plan.Level,3}  {string.Join('+', plan.Things),-22} {plan.Limit,-6} {share:0%} (wanted {plan.Share:0%})");
}
return 0;
