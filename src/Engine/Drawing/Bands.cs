using System.Diagnostics;
using SkiaSharp;

namespace Engine;

/// <summary>Draws without a graphics card: a frame is noted first, and then drawn by as many threads as it needs, each of which takes band after band of the picture.</summary>
sealed class Bands : IThreadPoolWorkItem, IDisposable
{
    /// <summary>One more thread helps for each time that one alone would take so long.</summary>
    const int MillisecondsAThread = 5, MostHelpers = 3;

    /// <summary>Some have more to draw in them than others.</summary>
    const int BandsAThread = 2;

    static readonly long share = MillisecondsAThread * Stopwatch.Frequency / 1000;

    readonly SKPictureRecorder recorder = new();
    readonly SKPixmap pixels = new();
    readonly List<SKSurface> bands = [];
    readonly SemaphoreSlim finished = new(0);
    (nint, SKImageInfo) known;
    SKSurface target = null!;
    nint frame;
    int rows, waiting, unfinished;
    long work;

    public SheetViews Views { get; } = new();

    /// <summary>A canvas that notes what is drawn on it until <see cref="Draw"/>.</summary>
    public SKCanvas Begin(SKCanvas canvas)
    {
        target = canvas.Surface!;
        return recorder.BeginRecording(canvas.DeviceClipBounds);
    }

    /// <summary>Draws what was noted.</summary>
    public void Draw()
    {
        frame = recorder.End();
        var helpers = (int)Math.Min(work / share, Math.Min(MostHelpers, Environment.ProcessorCount - 1));
        Cut(helpers == 0 ? 1 : BandsAThread * (1 + helpers));
        work = 0;
        Volatile.Write(ref waiting, unfinished);
        for (; helpers > 0; helpers--) ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
        Execute();
        finished.Wait();
        SkiaCalls.Free(frame);
        Views.Clear();
    }

    /// <summary>Draws bands until none is left. A thread that comes too late finds none, or helps with the next frame.</summary>
    public void Execute()
    {
        for (int band; (band = Interlocked.Decrement(ref waiting)) >= 0;)
        {
            var start = Stopwatch.GetTimestamp();
            Views.Fill(band * rows, (band + 1) * rows);
            var canvas = bands[band].Canvas;
            canvas.Save();
            canvas.ClipRect(new SKRect(0, band * rows, pixels.Width, (band + 1) * rows));
            canvas.Play(frame);
            canvas.Restore();
            Interlocked.Add(ref work, Stopwatch.GetTimestamp() - start);
            if (Interlocked.Decrement(ref unfinished) == 0) finished.Release();
        }
    }

    /// <summary>Each band has a canvas of its own, over the pixels of the whole target.</summary>
    void Cut(int count)
    {
        target.PeekPixels(pixels);
        if (known != (pixels.GetPixels(), pixels.Info)) Forget();
        known = (pixels.GetPixels(), pixels.Info);
        while (bands.Count < count) bands.Add(SKSurface.Create(pixels));
        rows = (pixels.Height + count - 1) / count;
        unfinished = count;
    }

    void Forget()
    {
        foreach (var band in bands) band.Dispose();
        bands.Clear();
    }

    public void Dispose()
    {
        Forget();
        finished.Dispose();
        pixels.Dispose();
        recorder.Dispose();
    }
}
