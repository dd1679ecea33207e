using System.Text.Encodings.Web;
using System.Text.Json;

namespace Simulator;

/// <summary>Logs the calls and events between the game and the simulator to simulator.log in the data folder, one JSON line each.</summary>
public sealed class SimulatorLog
{
    const string FileName = "simulator.log";
    const string OldFile = FileName + ".old";
    const long MaxFileSize = 8 << 20;
    const int SpaceCheckInterval = 100;

    static readonly JsonWriterOptions options = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    static readonly Lock gate = new();

    /// <summary>Log of the running game. Late replies to an earlier game are not logged.</summary>
    static SimulatorLog? current;

    readonly int gameThread = Environment.CurrentManagedThreadId;
    readonly MemoryStream line = new();
    bool hasWarned, canWrite = true;
    int lines;

    static SimulatorLog()
    {
        DataFolder.ExpendableFiles.Add(OldFile);
        Statics.OnReset(static () =>
        {
            lock (gate) current = null;
        });
    }

    public SimulatorLog()
    {
        lock (gate) current = this;
    }

    /// <summary>Writes an entry. Kind is "call" for calls made by the game, "event" for callbacks to it.</summary>
    public void Write(string kind, string target, string method, IEnumerable<object?> arguments, object? result = null)
    {
        lock (gate)
        {
            if (current != this) return;
            line.SetLength(0);
            using (var json = new Utf8JsonWriter(line, options))
            {
                json.WriteStartObject();
                json.WriteString("time", Time.UtcNow);
                json.WriteString("thread", CurrentThreadName());
                json.WriteString("kind", kind);
                json.WriteString("target", target);
                json.WriteString("method", method);
                json.WriteStartArray("arguments");
                foreach (var argument in arguments) WriteValue(json, argument);
                json.WriteEndArray();
                if (result != null)
                {
                    json.WritePropertyName("result");
                    WriteValue(json, result);
                }
                json.WriteEndObject();
            }
            line.WriteByte((byte)'\n');
            Append();
        }
    }

    string CurrentThreadName() =>
        Environment.CurrentManagedThreadId == gameThread ? "game" : Thread.CurrentThread.Name ?? "other";

    static void WriteValue(Utf8JsonWriter json, object? value)
    {
        if (value is null or string or bool or int or long or float or double or System.Collections.IDictionary)
            JsonSerializer.Serialize(json, value);
        else
            json.WriteStringValue(value.ToString());
    }

    void Append()
    {
        if (lines % SpaceCheckInterval == 0) canWrite = DataFolder.HasFreeSpace();
        lines++;
        if (!canWrite) return;
        try
        {
            var path = DataFolder.PathOf(FileName);
            Directory.CreateDirectory(DataFolder.Root);
            if (File.Exists(path) && new FileInfo(path).Length > MaxFileSize) File.Move(path, DataFolder.PathOf(OldFile), overwrite: true);
            using var file = new FileStream(path, FileMode.Append, FileAccess.Write, FileShare.ReadWrite, bufferSize: 1);
            file.Write(line.GetBuffer(), 0, (int)line.Length);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            if (!hasWarned) Log.Warn($"{FileName} can't be written: {e.Message}");
            hasWarned = true;
        }
    }
}
