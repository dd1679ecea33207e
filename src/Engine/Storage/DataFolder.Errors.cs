namespace Engine;

/// <summary>Handles a disk that is full, locked or damaged.</summary>
public static partial class DataFolder
{
    const string Loss = "data_loss", Damage = "data_damage";

    static readonly HashSet<string> reported = [];

    /// <summary>Names of files, such as old logs, that are deleted first when progress needs their space.</summary>
    public static HashSet<string> ExpendableFiles { get; } = [];

    /// <summary>
    /// Called with the key of a text for the player when something can't be saved or was damaged; once for each kind of problem.
    /// </summary>
    public static Action<string>? TroubleOccurred { get; set; }

    static DataFolder() => Statics.OnReset(static () =>
    {
        TroubleOccurred = null;
        reported.Clear();
    });

    internal static bool IsDiskError(Exception e) => e is IOException or UnauthorizedAccessException;

    internal static void ReportLoss(Exception e) => Report(Loss, $"can't save: {e.Message}");

    static bool IsLossReported { get { lock (reported) return reported.Contains(Loss); } }

    public static void ReportDamage(string newName) => Report(Damage, $"damaged file kept as {newName}");

    static void Report(string textKey, string message)
    {
        lock (reported)
            if (!reported.Add(textKey))
                return;
        Log.Notice(message);
        TroubleOccurred?.Invoke(textKey);
    }

    /// <summary>Deletes the expendable files; returns false if there were none.</summary>
    internal static bool FreeSpace()
    {
        var hasDeleted = false;
        foreach (var name in ExpendableFiles)
            try
            {
                if (!File.Exists(PathOf(name))) continue;
                File.Delete(PathOf(name));
                hasDeleted = true;
            }
            catch (Exception e) when (IsDiskError(e))
            {
                // This one can't be deleted, but the next one might.
            }
        return hasDeleted;
    }

    /// <summary>Returns whether the disk has enough free space for a log.</summary>
    public static bool HasFreeSpace()
    {
        const long reservedBytes = 32 << 20;
        try
        {
            return new DriveInfo(OperatingSystem.IsWindows()
                ? Path.GetPathRoot(Path.GetFullPath(Root))!
                : Root).AvailableFreeSpace > reservedBytes;
        }
        catch (Exception e) when (IsDiskError(e) || e is ArgumentException)
        {
            return true;
        }
    }
}
