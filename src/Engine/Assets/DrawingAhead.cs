using System.Collections.Concurrent;

namespace Engine;

/// <summary>Turns drawings into pixels on a thread of its own as soon as a screen asks for them, so that its first frame comes in time.</summary>
static class DrawingAhead
{
    static readonly BlockingCollection<Sprite> waiting = [];
    static Thread? worker;

    /// <summary>Pixels of the window that a reference pixel takes; 0 while there is no window, and then nothing is drawn ahead.</summary>
    public static float Scale { get; private set; }

    public static void Start(float scale)
    {
        Scale = scale;
        if (worker != null) return;
        worker = new Thread(Work) { Name = "drawing ahead", IsBackground = true, Priority = ThreadPriority.BelowNormal };
        worker.Start();
    }

    public static void Add(Sprite sprite)
    {
        if (Scale > 0) waiting.Add(sprite);
    }

    public static void Draw(Sprite sprite)
    {
        if (Scale > 0) sprite.Source.DrawAhead(Scale);
    }

    static void Work()
    {
        foreach (var sprite in waiting.GetConsumingEnumerable()) Draw(sprite);
    }
}
