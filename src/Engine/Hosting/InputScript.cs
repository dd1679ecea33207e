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

    readonly record struct Step(double Time, Action<WindowHost> Play);

    readonly Queue<Step> steps;

    InputScript(IEnumerable<Step> steps) => this.steps = new(steps.OrderBy(s => s.Time));

    /// <summary>Throws a <see cref="FormatException"/> that names the first line that can't be read.</summary>
    public static InputScript Parse(string text)
    {
        var steps = new List<Step>();
        var number = 0;
        foreach (var line in text.Split('\n'))
        {
            number++;
            var words = line.Split('#')[0].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0) continue;
            if (!TryRead(words, steps)) throw new FormatException($"line {number} can't be read: {line.Trim()}");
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
        if (words.Length < 2 || !TryNumber(words[0], out var time)) return false;
        var rest = words[2..];
        var numbers = new double[rest.Length];
        var isPlace = rest.Length > 0;
        for (var i = 0; i < rest.Length; i++) isPlace &= TryNumber(rest[i], out numbers[i]);
        switch (words[1])
        {
            case "tap" when isPlace && rest.Length == 2: Tap(steps, time, () => Place(numbers, 0)); return true;
            case "tap" when rest.Length > 0: Tap(steps, time, () => TapTarget.Find(string.Join(' ', rest))); return true;
            case "drag" when isPlace && rest.Length is 4 or 5: Drag(steps, time, numbers); return true;
            case "key" when rest.Length == 1 && Enum.TryParse<Key>(rest[0], ignoreCase: true, out var key):
                steps.Add(new(time, _ => Input.KeyDown(key)));
                steps.Add(new(time + 0.1, _ => Input.KeyUp(key)));
                return true;
            case "shot" when rest.Length > 0: steps.Add(new(time, host => File.WriteAllBytes(string.Join(' ', rest), host.Picture()))); return true;
            case "quit" when rest.Length == 0: steps.Add(new(time, host => host.Close())); return true;
            default: return false;
        }
    }

    static void Tap(List<Step> steps, double time, Func<Vector2> where)
    {
        var place = Vector2.Zero;
        steps.Add(new(time, _ =>
        {
            try
            {
                Input.FingerDown(Finger, place = where());
            }
            catch (InvalidOperationException e)
            {
                Log.Warn($"no tap at {time.ToString(CultureInfo.InvariantCulture)} s: {e.Message}");
            }
        }));
        steps.Add(new(time + 0.05, _ => Input.FingerUp(Finger, place)));
    }

    static void Drag(List<Step> steps, double time, double[] n)
    {
        var length = n.Length > 4 ? n[4] : 0.2;
        steps.Add(new(time, _ => Input.FingerDown(Finger, Place(n, 0))));
        for (var passed = 0.016; passed < length; passed += 0.016)
        {
            var share = (float)(passed / length);
            steps.Add(new(time + passed, _ => Input.FingerMove(Finger, Vector2.Lerp(Place(n, 0), Place(n, 2), share))));
        }
        steps.Add(new(time + length, _ => Input.FingerMove(Finger, Place(n, 2))));
        steps.Add(new(time + length + 0.02, _ => Input.FingerUp(Finger, Place(n, 2))));
    }

    static Vector2 Place(double[] numbers, int at) =>
        Canvas.ToScreen(new Vector2((float)numbers[at] - Canvas.Size.X / 2, Canvas.Size.Y / 2 - (float)numbers[at + 1]));

    static bool TryNumber(string text, out double number) => double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number);
}
