namespace Engine;

// Large drawings that are no longer visible make room for others.
sealed partial class Atlas
{
    const int MostPixels = 50_000_000;

    /// <summary>Large drawings are discarded after this many 60ths of a second out of sight, once they exceed so many times the picture's area.</summary>
    const int LongUnseen = 120, MostUnseen = 3;

    void GiveUpUnseen()
    {
        var (total, unseen) = (0L, 0L);
        foreach (var sheet in sheets)
        {
            total += sheet.Pixels;
            if (IsLongUnseen(sheet)) unseen += sheet.Pixels;
        }
        var mostUnseen = MostUnseen * PicturePixels;
        var count = sheets.Count;
        while (total > MostPixels || unseen > mostUnseen)
        {
            var oldest = (total > MostPixels ? sheets : sheets.Where(IsLongUnseen)).MinBy(s => s.LastUse)!;
            if (oldest.LastUse >= before) break;
            total -= oldest.Pixels;
            unseen -= oldest.Pixels;
            sheets.Remove(oldest);
            oldest.Dispose();
        }
        // Skia keeps their memory, and that of every upload, for reuse.
        if (sheets.Count < count)
        {
            gpu?.PurgeUnlockedResources(scratchResourcesOnly: false);
            Task.Run(NativeMemory.GiveBack);
        }
        else if (frame % LongUnseen == 0) gpu?.PurgeUnusedResources(milliseconds: 2000);
    }

    /// <summary>Number of pixels in the game's picture.</summary>
    float PicturePixels => Canvas.Size.X * Canvas.Size.Y * PlainScale * PlainScale;

    bool IsLongUnseen(AtlasSheet sheet) => !sheet.IsShared && sheet.LastUse < now - LongUnseen;
}
