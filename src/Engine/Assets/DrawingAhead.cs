using System.Collections.Concurrent;

namespace Engine;

/// <summary>Rasterises drawings on a background thread, so that no frame waits for them.</summary>
static class DrawingAhead
{
    static readonly BlockingCollection<Action> urgent = [], queued = [];
    static readonly ConcurrentQueue<Artwork> ready = new();
    static readonly Lazy<Thread> worker = new(Start);

    /// <summary>Window pixels per reference pixel; 0 without a window, when nothing is rasterised ahead.</summary>
    public static float Scale { get; set; }

    /// <summary>Requests pixels for a drawing that is visible now but has none at this scale.</summary>
    public static void Request(Artwork art, float scale)
    {
        if (art.RequestedScale == scale) return;
        art.RequestedScale = scale;
        urgent.Add(() => Draw(art, scale));
        _ = worker.Value;
    }

    /// <summary>Queues a drawing for a screen that is being built.</summary>
    public static void Add(Sprite sprite)
    {
        if (Scale == 0) return;
        queued.Add(() => Draw(sprite));
        _ = worker.Value;
    }

    /// <summary>Queues a text that isn't visible yet.</summary>
    public static void Add(Artwork text)
    {
        var scale = Scale;
        if (scale == 0 || !text.HasNoPixels) return;
        queued.Add(() => Draw(text, scale));
        _ = worker.Value;
    }

    /// <summary>Rasterises a drawing on the calling thread.</summary>
    public static void Draw(Sprite sprite)
    {
        if (Scale > 0 && sprite.Source.HasNoPixels) Draw(sprite.Source, Scale);
    }

    /// <summary>Takes the next drawing whose pixels are ready to be put on an atlas sheet.</summary>
    public static bool TryTake(out Artwork art) => ready.TryDequeue(out art!);

    static void Draw(Artwork art, float scale)
    {
        art.DrawAhead(scale);
        ready.Enqueue(art);
    }

    static Thread Start()
    {
        var thread = new Thread(Work) { Name = "drawing ahead", IsBackground = true, Priority = ThreadPriority.BelowNormal };
        thread.Start();
        return thread;
    }

    static void Work()
    {
        while (true)
        {
            BlockingCollection<Action>.TakeFromAny([urgent, queued], out var work);
            try
            {
                work!();
            }
            catch (Exception e)
            {
                Log.Error("can't rasterise a drawing ahead of time", e);
            }
        }
    }
}
