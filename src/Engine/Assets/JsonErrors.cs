using System.Text.Json;

namespace Engine;

/// <summary>Describes errors in JSON files so that they can be found in an editor.</summary>
public static class JsonErrors
{
    /// <summary>Returns the error message and, for JSON, its position: lines and columns count from 1, as in an editor.</summary>
    public static string MessageWithPosition(this Exception e) =>
        e is JsonException { LineNumber: { } line, BytePositionInLine: { } column }
            ? $"line {line + 1}, column {column + 1}:\n{e.Message.Split(" Path: ")[0].Split(" LineNumber: ")[0]}"
            : e.Message;
}
