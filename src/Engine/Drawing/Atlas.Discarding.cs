namespace Engine;

// Discards large drawings that are no longer visible.
sealed partial class Atlas
{
    const int MaxPixels = 50_000_000;

    /// <summary>
    /// Large drawings count as unused after DiscardDelay 60ths of a second out of sight.
    /// If they cover more than MaxUnused times the screen's area, the oldest ones are discarded.
    /// </summary>
    const int DiscardDelay = 120, MaxUnused = 3;

    void DiscardUnused()
    {
        var total = 0L;
        var unused = 0L;
        foreach (var sheet in sheets)
        {
            total += sheet.Pixels;
            if (IsUnused(sheet)) unused += sheet.Pixels;
        }
        var maxUnused = MaxUnused * ScreenPixels;
        var count = sheets.Count;
        while (total > MaxPixels || unused > maxUnused)
        {
            var oldest = (total > MaxPixels ? sheets : sheets.Where(IsUnused)).MinBy(s => s.LastUse)!;
            if (oldest.LastUse >= lastFrameTime) break;
            total -= oldest.Pixels;
            unused -= oldest.Pixels;
            sheets.Remove(oldest);
            oldest.Dispose();
        }
        // Skia keeps the memory of discarded sheets, and of every upload, for reuse.
        if (sheets.Count < count)
        {
            gpu?.PurgeUnlockedResources(scratchResourcesOnly: false);
            Task.Run(NativeMemory.ReleaseUnused);
        }
        else if (frame % DiscardDelay == 0) gpu?.PurgeUnusedResources(milliseconds: 2000);
    }

    /// <summary>Number of pixels on the game's screen.</summary>
    float ScreenPixels => Canvas.Size.X * Canvas.Size.Y * PlainScale * PlainScale;

    bool IsUnused(AtlasSheet sheet) => !sheet.IsShared && sheet.LastUse < now - DiscardDelay;
}
