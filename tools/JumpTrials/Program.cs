using System.Globalization;
using PimbrelJump;

// How hard the jump game is: three scripted players, many lives each.
// dotnet run -c Release --project tools/JumpTrials [lives] [frames a second] [Moon or Stealth]
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
Log.OnlyErrors = true;
var lives = args.Length > 0 ? int.Parse(args[0]) : 200;
var frameLength = 1 / (args.Length > 1 ? float.Parse(args[1]) : 60);
ChallengeMap? challenge = args.Length > 2 ? Enum.Parse<ChallengeMap>(args[2]) : null;

Console.WriteLine("player   score: low median high   seconds: low median high   slices   unfair ends   wins");
foreach (var player in Player.All)
{
    var trials = Enumerable.Range(0, lives).Select(_ => Trial.Of(player, frameLength, challenge)).ToList();
    var scores = trials.Select(t => (float)t.Score).Order().ToList();
    var seconds = trials.Select(t => t.Seconds).Order().ToList();
    var slices = trials.Select(t => (float)t.Slices).Order().ToList();
    Console.WriteLine($"{player.Name,-8}{At(scores, 0.25f),11:0}{At(scores, 0.5f),7:0}{At(scores, 0.75f),5:0}{At(seconds, 0.25f),15:0}{At(seconds, 0.5f),7:0}{At(seconds, 0.75f),5:0}{At(slices, 0.5f),9:0}{trials.Count(t => t.IsUnfair),14}{trials.Count(t => t.IsWon),7}");
}

static float At(List<float> sorted, float share) => sorted[(int)(share * (sorted.Count - 1))];
