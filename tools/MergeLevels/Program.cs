using System.Diagnostics;

// Generates the missing levels of the merge game, with limits tuned by a scripted player.
// dotnet run -c Release --project tools/MergeLevels -- [first] [last] [processes] [measure]
// "measure" keeps existing layouts and only tunes their limits again, which is needed after a change to the rules.
const int Seed = 7;
if (Array.Find(args, static arg => arg != "measure" && !int.TryParse(arg, out _)) is { } unknown)
{
    Console.WriteLine($"invalid argument: {unknown}; usage: [first level] [last level] [processes] [measure]");
    return 1;
}

Log.OnlyErrors = true;
var isMeasuring = args.Contains("measure");
var numbers = args.Where(static arg => arg != "measure").Select(int.Parse).ToArray();
var first = numbers.Length > 0 ? numbers[0] : 1;
var last = numbers.Length > 1 ? numbers[1] : DataLevelExtractor.MAX_LEVEL;
var processes = numbers.Length > 2 ? Math.Max(1, numbers[2]) : 2;
if (numbers.Length < 4)
{
    // The game keeps its state in statics, so parallel runs need separate processes. Each receives its index as a fourth number.
    LevelFiles.WriteOrder();
    var children = Enumerable.Range(0, processes).Select(StartPart).ToList();
    foreach (var child in children) child.WaitForExit();
    return children.Exists(static child => child.ExitCode != 0) ? 1 : 0;
}

var plans = Schedule.All(Seed).Where(plan => plan.Level >= first && plan.Level <= last);
var part = numbers[3];
foreach (var plan in plans.Where(plan => plan.Level % processes == part))
{
    var stored = LevelFiles.Read(plan.Level);
    if (stored != null && !isMeasuring) continue;
    var (data, winRate) = Make(plan, stored);
    LevelFiles.Write(data);
    Console.WriteLine($"{plan.Level,3}  {string.Join('+', plan.Elements),-22} {plan.Limit,-6} {winRate:0%} (target {plan.WinRate:0%})");
}
return 0;

Process StartPart(int index)
{
    List<string> arguments = [$"{first}", $"{last}", $"{processes}", $"{index}"];
    if (isMeasuring) arguments.Add("measure");
    return Process.Start(Environment.ProcessPath!, arguments);
}

static (LevelData Data, float WinRate) Make(Plan plan, LevelData? stored)
{
    var tuner = new Tuner(plan, Seed);
    if (stored != null) return tuner.Retune(stored);
    return HandmadeLevels.Of(plan.Level) is { } handmade ? (handmade, 1) : tuner.Tune();
}
