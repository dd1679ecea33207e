using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>The log in the data folder. The previous one is kept, so that it can still be read after a crash and a restart.</summary>
sealed class LogFile
{
    const string Name = "log.txt", PreviousName = "log.before.txt";
    const long MaxLength = 4 << 20;
    const int BytesBetweenChecks = 1 << 16;

    readonly Lock gate = new();
    FileStream? file;
    int bytesSinceCheck = BytesBetweenChecks;
    bool canWrite = true;

    static LogFile() => DataFolder.ExpendableFiles.Add(PreviousName);

    public void Write(string line)
    {
        var bytes = Encoding.UTF8.GetBytes(string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:HH:mm:ss.fff} {line}\n"));
        lock (gate)
        {
            try
            {
                bytesSinceCheck += bytes.Length;
                if (bytesSinceCheck >= BytesBetweenChecks)
                {
                    bytesSinceCheck = 0;
                    canWrite = DataFolder.HasFreeSpace();
                }
                if (!canWrite) return;
                if (file == null || file.Length > MaxLength) file = StartFile();
                file.Write(bytes);
            }
            catch (Exception e) when (DataFolder.IsDiskError(e))
            {
                // If the disk is full or locked, the log loses some lines, but the game must not fail.
            }
        }
    }

    FileStream StartFile()
    {
        file?.Dispose();
        file = null;
        var path = DataFolder.PathOf(Name);
        if (File.Exists(path)) File.Move(path, DataFolder.PathOf(PreviousName), overwrite: true);
        return new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.Read | FileShare.Delete, bufferSize: 0);
    }
}
