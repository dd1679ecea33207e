using System.Text.Json;

namespace Engine;

public static class JsonPlace
{
    /// <summary>Returns the error message and, for JSON, its position: lines and letters count from 1, as in an editor.</summary>
    public static string WithPlace(this Exception e) => e is JsonException { LineNumber: { } line, BytePositionInLine: { } letter }
        ? $"line {line + 1}, letter {letter + 1}:\n{e.Message.Split(" Path: ")[0].Split(" LineNumber: ")[0]}"
        : e.Message;
}
