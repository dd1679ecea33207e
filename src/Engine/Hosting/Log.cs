namespace Engine;

/// <summary>The engine's log: lines to the error stream, and to whoever listens.</summary>
public static class Log
{
    /// <summary>Hears every line; the first text is "info", "warn" or "error".</summary>
    public static event Action<string, string>? Written;

    /// <summary>Keeps information and warnings back when set.</summary>
    public static bool OnlyErrors { get; set; }

    public static void Info(string text) => Write("info", text);
    public static void Warn(string text) => Write("warn", text);
    public static void Error(string text) => Write("error", text);
    public static void Error(string text, Exception e) => Write("error", $"{text}: {e}");

    static void Write(string level, string text)
    {
        if (OnlyErrors && level != "error") return;
        Console.Error.WriteLine($"{level}: {text}");
        Written?.Invoke(level, text);
    }
}
