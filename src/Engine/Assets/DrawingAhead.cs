using System.Collections.Concurrent;

namespace Engine;

/// <summary>Turns drawings into pixels on a thread of its own, so that no frame waits for them.</summary>
static class DrawingAhead
{
    static readonly BlockingCollection<Action> urgent = [], early = [];
    static readonly ConcurrentQueue<Artwork> ready = new();
    static readonly Lazy<Thread> worker = new(Start);

    /// <summary>Pixels of the window that a reference pixel takes; 0 while there is no window, and then nothing is drawn early.</summary>
    public static float Scale { get; set; }

    /// <summary>Something is seen now, at a scale for which it has no pixels yet.</summary>
    public static void Ask(Artwork art, float scale)
    {
        if (art.Asked == scale) return;
        art.Asked = scale;
        urgent.Add(() => Draw(art, scale));
        _ = worker.Value;
    }

    /// <summary>A screen that is being built has asked for a drawing.</summary>
    public static void Add(Sprite sprite)
    {
        if (Scale == 0) return;
        early.Add(() => Draw(sprite));
        _ = worker.Value;
    }

    /// <summary>A text that is not seen yet.</summary>
    public static void Add(Artwork text)
    {
        var scale = Scale;
        if (scale == 0 || !text.HasNoPixels) return;
        early.Add(() => Draw(text, scale));
        _ = worker.Value;
    }

    /// <summary>Does it on the calling thread.</summary>
    public static void Draw(Sprite sprite)
    {
        if (Scale > 0 && sprite.Source.HasNoPixels) Draw(sprite.Source, Scale);
    }

    /// <summary>The next drawing whose pixels wait for their place on a sheet.</summary>
    public static bool TryTake(out Artwork art) => ready.TryDequeue(out art!);

    static void Draw(Artwork art, float scale)
    {
        art.DrawAhead(scale);
        ready.Enqueue(art);
    }

    static Thread Start()
    {
        var thread = new Thread(static () =>
        {
            while (true)
            {
                BlockingCollection<Action>.TakeFromAny([urgent, early], out var work);
                try { work!(); }
                catch (Exception e) { Log.Error("a drawing can't be drawn ahead", e); }
            }
        }) { Name = "drawing ahead", IsBackground = true, Priority = ThreadPriority.BelowNormal };
        thread.Start();
        return thread;
    }
}
