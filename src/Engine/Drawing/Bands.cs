using System.Diagnostics;
using SkiaSharp;

namespace Engine;

/// <summary>Draws without a graphics card: a frame is noted first, and then drawn by as many threads as it needs, each of which takes band after band of the picture.</summary>
sealed class Bands : IThreadPoolWorkItem, IDisposable
{
    /// <summary>As many in every frame, however many threads draw it: where a band ends, smooth edges look a trace different, and would flicker.</summary>
    const int Count = 8;

    /// <summary>One more thread helps for each time that one alone would take so long: half a frame, as the game needs its share, too.</summary>
    const int MillisecondsAThread = 8;

    static readonly long share = MillisecondsAThread * Stopwatch.Frequency / 1000;

    readonly SKPictureRecorder recorder = new();
    readonly SKPixmap pixels = new();
    readonly List<SKSurface> bands = [];
    readonly SemaphoreSlim finished = new(0);
    (nint, SKImageInfo) known;
    SKSurface target = null!;
    nint frame;
    int waiting, unfinished;
    long work;

    public SheetViews Views { get; } = new();

    int Rows => (pixels.Height + Count - 1) / Count;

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
        Cut();
        var helpers = Math.Min(work / share, Environment.ProcessorCount - 1);
        work = 0;
        unfinished = Count;
        Volatile.Write(ref waiting, Count);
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
            try
            {
                Views.Fill(band * Rows, (band + 1) * Rows);
                bands[band].Canvas.Play(frame);
            }
            catch (Exception e)
            {
                // On a thread of the pool it would end the game without a word, and the frame would wait for its band for ever.
                Log.Error("a part of the picture can't be drawn", e);
            }
            Interlocked.Add(ref work, Stopwatch.GetTimestamp() - start);
            if (Interlocked.Decrement(ref unfinished) == 0) finished.Release();
        }
    }

    /// <summary>Each band has a canvas of its own, over the pixels of the whole target.</summary>
    void Cut()
    {
        target.PeekPixels(pixels);
        if (known == (pixels.GetPixels(), pixels.Info)) return;
        known = (pixels.GetPixels(), pixels.Info);
        Forget();
        for (var band = 0; band < Count; band++)
        {
            bands.Add(SKSurface.Create(pixels));
            bands[band].Canvas.ClipRect(new SKRect(0, band * Rows, pixels.Width, (band + 1) * Rows));
        }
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
