using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>The log in the data folder. The previous one is kept, so that it can still be read after a crash and a restart.</summary>
sealed class LogFile
{
    const string Name = "log.txt", NameBefore = "log.before.txt";
    const long Longest = 4 << 20;

    const int CheckedEvery = 1 << 16;

    readonly Lock gate = new();
    FileStream? file;
    int sinceCheck = CheckedEvery;
    bool mayWrite = true;

    static LogFile() => DataFolder.Spare.Add(NameBefore);

    public void Write(string line)
    {
        var bytes = Encoding.UTF8.GetBytes(string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:HH:mm:ss.fff} {line}\n"));
        lock (gate)
            try
            {
                sinceCheck += bytes.Length;
                if (sinceCheck >= CheckedEvery) (sinceCheck, mayWrite) = (0, DataFolder.HasRoomToSpare());
                if (!mayWrite) return;
                if (file == null || file.Length > Longest) file = Begin();
                file.Write(bytes);
            }
            catch (Exception e) when (DataFolder.IsRefusal(e))
            {
                // A full or locked disk costs the log some lines, but must not affect the game.
            }
    }

    FileStream Begin()
    {
        file?.Dispose();
        file = null;
        var path = DataFolder.PathOf(Name);
        if (File.Exists(path)) File.Move(path, DataFolder.PathOf(NameBefore), overwrite: true);
        return new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.Read | FileShare.Delete, bufferSize: 0);
    }
}
