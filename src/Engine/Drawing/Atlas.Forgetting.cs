namespace Engine;

// Large drawings that nobody sees any more make room for others.
sealed partial class Atlas
{
    const int MostPixels = 50_000_000;

    /// <summary>Large drawings that were out of sight for so many 60ths of a second go when together they cover the picture more often than this.</summary>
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
        // The graphics library keeps their memory, and that of every upload, for later ones.
        if (sheets.Count < count)
        {
            gpu?.PurgeUnlockedResources(scratchResourcesOnly: false);
            Task.Run(NativeMemory.GiveBack);
        }
        else if (frame % LongUnseen == 0) gpu?.PurgeUnusedResources(milliseconds: 2000);
    }

    /// <summary>Pixels of the whole picture of the game.</summary>
    float PicturePixels => Canvas.Size.X * Canvas.Size.Y * PlainScale * PlainScale;

    bool IsLongUnseen(AtlasSheet sheet) => !sheet.IsShared && sheet.LastUse < now - LongUnseen;
}
