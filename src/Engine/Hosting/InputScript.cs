using System.Globalization;

namespace Engine;

/// <summary>
/// Plays a game from a script with one step per line, beginning with its time in seconds:
/// "1.5 tap Play", "2 tap 540 1600", "3 drag 100 900 800 900 0.3", "4 shot FILE", "5 key Space", "9 quit".
/// Positions are reference pixels from the picture's upper left corner; # starts a comment.
/// </summary>
public sealed class InputScript
{
    const int Finger = 0;
    const double SecondsOfTap = 0.05, SecondsOfKeyPress = 0.1, SecondsOfDrag = 0.2, SecondsBetweenMoves = 0.016;

    readonly Queue<Step> steps;

    InputScript(IEnumerable<Step> steps) => this.steps = new(steps.OrderBy(s => s.Time));

    /// <summary>Parses a script; throws a <see cref="FormatException"/> that names the first invalid line.</summary>
    public static InputScript Parse(string text)
    {
        var steps = new List<Step>();
        var number = 0;
        foreach (var line in text.Split('\n'))
        {
            number++;
            var words = line.Split('#')[0].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0) continue;
            if (!TryRead(words, steps)) throw new FormatException($"line {number} is invalid: {line.Trim()}");
        }
        return new InputScript(steps);
    }

    /// <summary>Plays the steps that are due.</summary>
    public void Advance(WindowHost host)
    {
        while (steps.TryPeek(out var step) && step.Time <= Time.RealNow)
        {
            steps.Dequeue();
            step.Play(host);
        }
    }

    static bool TryRead(string[] words, List<Step> steps)
    {
        if (words.Length < 2 || !TryParseNumber(words[0], out var time)) return false;
        var args = words[2..];
        var numbers = new double[args.Length];
        var isNumeric = args.Length > 0;
        for (var i = 0; i < args.Length; i++)
        {
            if (!TryParseNumber(args[i], out numbers[i]))
                isNumeric = false;
        }

        switch (words[1])
        {
            case "tap" when isNumeric && args.Length == 2: Tap(steps, time, () => PositionAt(numbers, 0)); return true;
            case "tap" when args.Length > 0: Tap(steps, time, () => TapTarget.Find(string.Join(' ', args))); return true;
            case "drag" when isNumeric && args.Length is 4 or 5: Drag(steps, time, numbers); return true;
            case "key" when args.Length == 1 && Enum.TryParse<Key>(args[0], ignoreCase: true, out var key):
                steps.Add(new(time, _ => Input.KeyDown(key)));
                steps.Add(new(time + SecondsOfKeyPress, _ => Input.KeyUp(key)));
                return true;
            case "shot" when args.Length > 0:
                steps.Add(new(time, host => File.WriteAllBytes(string.Join(' ', args), host.TakeScreenshot())));
                return true;
            case "quit" when args.Length == 0: steps.Add(new(time, host => host.Close())); return true;
            default: return false;
        }
    }

    static void Tap(List<Step> steps, double time, Func<Vector2> getPosition)
    {
        var position = Vector2.Zero;
        steps.Add(new(time, _ =>
        {
            try
            {
                position = getPosition();
                Input.FingerDown(Finger, position);
            }
            catch (InvalidOperationException e)
            {
                Log.Warn($"skipped the tap at {time.ToString(CultureInfo.InvariantCulture)} s: {e.Message}");
            }
        }));
        steps.Add(new(time + SecondsOfTap, _ => Input.FingerUp(Finger, position)));
    }

    static void Drag(List<Step> steps, double time, double[] numbers)
    {
        var length = numbers.Length > 4 ? numbers[4] : SecondsOfDrag;
        steps.Add(new(time, _ => Input.FingerDown(Finger, PositionAt(numbers, 0))));
        for (var elapsed = SecondsBetweenMoves; elapsed < length; elapsed += SecondsBetweenMoves)
        {
            var t = (float)(elapsed / length);
            steps.Add(new(time + elapsed, _ => Input.FingerMove(Finger, Vector2.Lerp(PositionAt(numbers, 0), PositionAt(numbers, 2), t))));
        }
        steps.Add(new(time + length, _ => Input.FingerMove(Finger, PositionAt(numbers, 2))));
        steps.Add(new(time + length + 0.02, _ => Input.FingerUp(Finger, PositionAt(numbers, 2))));
    }

    static Vector2 PositionAt(double[] numbers, int index) =>
        Canvas.ToScreen(new Vector2((float)numbers[index] - Canvas.Size.X / 2, Canvas.Size.Y / 2 - (float)numbers[index + 1]));

    static bool TryParseNumber(string text, out double number) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number);

    readonly record struct Step(double Time, Action<WindowHost> Play);
}
