using System.Diagnostics;
using System.Globalization;

/// <summary>Measures, after a warm-up, the median frame time, and processor time and allocated bytes per frame.</summary>
sealed class Measurement
{
    const int WarmUp = 150, Frames = 400;

    readonly double[] times = new double[Frames];
    long last, bytes;
    TimeSpan cpuTime;
    int frame = -WarmUp;

    public bool IsDone => frame >= Frames;

    public void Next()
    {
        var now = Stopwatch.GetTimestamp();
        if (frame == 0)
        {
            cpuTime = Environment.CpuUsage.TotalTime;
            bytes = GC.GetAllocatedBytesForCurrentThread();
        }
        if (frame > 0) times[frame - 1] = Stopwatch.GetElapsedTime(last, now).TotalMilliseconds;
        frame++;
        last = now;
        if (!IsDone) return;
        bytes = (GC.GetAllocatedBytesForCurrentThread() - bytes) / Frames;
        cpuTime = (Environment.CpuUsage.TotalTime - cpuTime) / Frames;
        Array.Sort(times);
    }

    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture,
            $"{times[Frames / 2],6:0.0} ms {cpuTime.TotalMilliseconds,6:0.0} ms CPU {bytes,6} bytes");
}
