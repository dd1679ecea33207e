using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The C library of Linux keeps the room of freed pictures for itself, some 80 MB after a while, unless it is told not to.</summary>
static partial class NativeMemory
{
    const int ArenaMax = -8, MapThreshold = -3;

    /// <summary>Rubbish is looked for once a screen, not after each of its pictures.</summary>
    const int MillisecondsBetweenLooks = 10_000;

    static long lastLook;

    /// <summary>From now on large pictures are given back when they are freed.</summary>
    public static void KeepLittle() => Try(static () =>
    {
        SetAllocation(ArenaMax, 2);
        SetAllocation(MapThreshold, 200_000);
    });

    /// <summary>
    /// Gives back the room that many small things left. Pictures go with the objects that showed them, which .NET,
    /// not knowing how much hangs on them, would else leave lying for minutes.
    /// </summary>
    public static void GiveBack()
    {
        var now = Environment.TickCount64;
        if (now - Interlocked.Read(ref lastLook) > MillisecondsBetweenLooks)
        {
            Interlocked.Exchange(ref lastLook, now);
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        }
        Try(static () => Trim(0));
    }

    static void Try(Action call)
    {
        if (!OperatingSystem.IsLinux()) return;
        try { call(); }
        catch (EntryPointNotFoundException) { /* Another C library, with habits of its own. */ }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetAllocation(int option, int value);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint left);
}
