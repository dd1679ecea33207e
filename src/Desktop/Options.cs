using System.Globalization;

/// <summary>The command line's options.</summary>
sealed class Options
{
    public const string Help = """
        Pimbrel

          --open NAME          open a single scene or template
          --data DIR           keep save files and the log in another folder
          --size WxH           size of the window
          --fast               shorten the splash screen
          --opengl             use OpenGL even without a graphics card
          --play FILE          play taps and drags from a text file, one per line:
                                 1.5 tap Play
                                 2 tap 540 1600
                                 3 drag 100 900 800 900 0.3
                                 4 shot picture.png
                                 5 key Space
                                 9 quit
          --voice FILE         use an Ogg file instead of the microphone
          --screenshot FILE    save a screenshot and quit
          --after SECONDS      when to take it (default: 3)
          --help               show this help
        """;

    public string? Open { get; private set; }
    public string Data { get; private set; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Pimbrel");
    public (int Width, int Height)? Size { get; private set; }
    public bool IsFast { get; private set; }
    public bool AlwaysOpenGl { get; private set; }
    public InputScript? Script { get; private set; }
    public string? Voice { get; private set; }
    public string? Screenshot { get; private set; }
    public double After { get; private set; } = 3;
    public bool ShowHelp { get; private set; }

    /// <summary>Whether the game runs unattended.</summary>
    public bool IsScripted => Script != null || Screenshot != null;

    /// <summary>Parses the command line; throws an <see cref="OptionException"/> with a one-line message if an option is invalid.</summary>
    public static Options Parse(string[] arguments)
    {
        var options = new Options();
        var remaining = new Queue<string>(arguments);
        while (remaining.TryDequeue(out var name))
        {
            switch (name)
            {
                case "--open": options.Open = Value(name); break;
                case "--data": options.Data = Path.TrimEndingDirectorySeparator(Path.GetFullPath(Value(name))); break;
                case "--size": options.Size = SizeOf(Value(name)); break;
                case "--fast": options.IsFast = true; break;
                case "--opengl": options.AlwaysOpenGl = true; break;
                case "--play": options.Script = ScriptIn(Value(name)); break;
                case "--voice": options.Voice = Value(name); break;
                case "--screenshot": options.Screenshot = Value(name); break;
                case "--after": options.After = Seconds(Value(name)); break;
                case "--help" or "-h": options.ShowHelp = true; break;
                default: throw new OptionException($"unknown option {name}; --help lists them all");
            }
        }
        return options;

        string Value(string name) =>
            remaining.TryDequeue(out var value) && value != "" ? value : throw new OptionException($"{name} needs a value");
    }

    static (int Width, int Height) SizeOf(string text)
    {
        if (text.Split('x') is [var widthText, var heightText])
        {
            var width = Number(widthText);
            var height = Number(heightText);
            if (width is >= 90 and <= 8000 && height is >= 160 and <= 8000) return (width, height);
        }
        throw new OptionException($"--size needs a width and height such as 540x960, not {text}");

        static int Number(string text) =>
            int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0;
    }

    static double Seconds(string text) =>
        double.TryParse(text, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var seconds) && double.IsFinite(seconds)
            ? seconds
            : throw new OptionException($"--after needs a number of seconds, not {text}");

    static InputScript ScriptIn(string file)
    {
        try
        {
            return InputScript.Parse(File.ReadAllText(file));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or FormatException)
        {
            throw new OptionException($"--play {file}: {e.Message}");
        }
    }
}

/// <summary>A mistake on the command line; the message is for the user.</summary>
sealed class OptionException(string message) : Exception(message);
