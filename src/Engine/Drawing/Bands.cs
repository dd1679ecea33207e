using System.Diagnostics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws without a graphics card: a frame is recorded first, then drawn in horizontal bands by as many threads as it needs.
/// </summary>
sealed class Bands : IThreadPoolWorkItem, IDisposable
{
    /// <summary>
    /// Number of bands, however many threads there are: edges look different where bands meet, and would flicker if these moved.
    /// </summary>
    const int Count = 8;

    /// <summary>
    /// Another thread helps for each multiple of this drawing time, which is half a frame: the game needs the other half.
    /// </summary>
    const int MillisecondsPerThread = 8;

    static readonly long ticksPerThread = MillisecondsPerThread * Stopwatch.Frequency / 1000;

    readonly SKPictureRecorder recorder = new();
    readonly SKPixmap pixels = new();
    readonly List<SKSurface> bands = [];
    readonly SemaphoreSlim finished = new(0);
    (nint, SKImageInfo) lastTarget;
    SKSurface target = null!;
    nint frame;
    int unstarted, unfinished;

    /// <summary>How long all threads together took to draw the last frame.</summary>
    long ticks;

    public SheetViews Views { get; } = new();

    int Rows => (pixels.Height + Count - 1) / Count;

    /// <summary>Returns a canvas that records what is drawn on it until <see cref="Draw"/>.</summary>
    public SKCanvas Begin(SKCanvas canvas)
    {
        target = canvas.Surface!;
        return recorder.BeginRecording(canvas.DeviceClipBounds);
    }

    /// <summary>Draws the recorded frame.</summary>
    public void Draw()
    {
        frame = recorder.End();
        CreateBands();
        var helpers = Math.Min(ticks / ticksPerThread, Environment.ProcessorCount - 1);
        ticks = 0;
        unfinished = Count;
        Volatile.Write(ref unstarted, Count);
        for (; helpers > 0; helpers--) ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
        Execute();
        finished.Wait();
        SkiaCalls.Free(frame);
        Views.Clear();
    }

    /// <summary>Draws bands until none is left. A thread that starts too late finds none, or helps with the next frame.</summary>
    public void Execute()
    {
        while (true)
        {
            var band = Interlocked.Decrement(ref unstarted);
            if (band < 0) return;
            var start = Stopwatch.GetTimestamp();
            try
            {
                Views.Fill(band * Rows, (band + 1) * Rows);
                bands[band].Canvas.Play(frame);
            }
            catch (Exception e)
            {
                // On a pool thread, an unhandled exception would end the game.
                Log.Error("can't draw a part of the frame", e);
            }
            Interlocked.Add(ref ticks, Stopwatch.GetTimestamp() - start);
            if (Interlocked.Decrement(ref unfinished) == 0) finished.Release();
        }
    }

    /// <summary>Creates a canvas for each band, over the pixels of the whole target, unless the target is still the same.</summary>
    void CreateBands()
    {
        target.PeekPixels(pixels);
        var currentTarget = (pixels.GetPixels(), pixels.Info);
        if (lastTarget == currentTarget) return;
        lastTarget = currentTarget;
        DisposeBands();
        for (var band = 0; band < Count; band++)
        {
            bands.Add(SKSurface.Create(pixels));
            bands[band].Canvas.ClipRect(new SKRect(0, band * Rows, pixels.Width, (band + 1) * Rows));
        }
    }

    void DisposeBands()
    {
        foreach (var band in bands) band.Dispose();
        bands.Clear();
    }

    public void Dispose()
    {
        DisposeBands();
        finished.Dispose();
        pixels.Dispose();
        recorder.Dispose();
    }
}
