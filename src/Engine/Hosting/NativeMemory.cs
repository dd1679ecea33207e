using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Returns the memory of freed images to the system. By default, the C library of Linux keeps it, some 80 MB after a while.
/// </summary>
static partial class NativeMemory
{
    // Options of mallopt.
    const int ArenaMax = -8, MapThreshold = -3;

    /// <summary>Long enough that garbage is collected once per screen, not after each of its images.</summary>
    const int MillisecondsBetweenCollections = 10_000;

    static long lastCollection;

    /// <summary>Lets the C library return the memory of large images as soon as they are freed.</summary>
    public static void ReduceCaching() => Try(static () =>
    {
        SetAllocation(ArenaMax, 2);
        SetAllocation(MapThreshold, 200_000);
    });

    /// <summary>
    /// Returns freed memory to the system. Images are only freed with the objects that showed them, so garbage is collected, too:
    /// .NET doesn't know how much memory those hold, and could keep them for minutes.
    /// </summary>
    public static void ReleaseUnused()
    {
        var now = Environment.TickCount64;
        if (now - Interlocked.Read(ref lastCollection) > MillisecondsBetweenCollections)
        {
            Interlocked.Exchange(ref lastCollection, now);
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        }
        Try(static () => Trim(0));
    }

    static void Try(Action call)
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            call();
        }
        catch (EntryPointNotFoundException)
        {
            // Another C library, which has no such settings.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetAllocation(int option, int value);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint padding);
}
