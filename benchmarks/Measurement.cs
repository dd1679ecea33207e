using System.Diagnostics;
using System.Globalization;

/// <summary>Measures, after a warm-up, the median frame time, and processor time and allocated bytes per frame.</summary>
sealed class Measurement
{
    const int WarmUp = 150, Frames = 400;

    readonly double[] frameTimes = new double[Frames];
    long previousFrameEnd, startBytes, bytesPerFrame;
    TimeSpan startCpuTime, cpuTimePerFrame;

    /// <summary>Number of measured frames; negative during the warm-up.</summary>
    int frame = -WarmUp;

    public bool IsDone => frame == Frames;

    /// <summary>Called at the end of each frame until the measurement is done.</summary>
    public void EndFrame()
    {
        var now = Stopwatch.GetTimestamp();
        if (frame >= 0) frameTimes[frame] = Stopwatch.GetElapsedTime(previousFrameEnd, now).TotalMilliseconds;
        previousFrameEnd = now;
        frame++;
        if (frame == 0)
        {
            startCpuTime = Environment.CpuUsage.TotalTime;
            startBytes = GC.GetAllocatedBytesForCurrentThread();
        }
        if (!IsDone) return;
        bytesPerFrame = (GC.GetAllocatedBytesForCurrentThread() - startBytes) / Frames;
        cpuTimePerFrame = (Environment.CpuUsage.TotalTime - startCpuTime) / Frames;
        Array.Sort(frameTimes);
    }

    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture,
            $"{frameTimes[Frames / 2],6:0.0} ms {cpuTimePerFrame.TotalMilliseconds,6:0.0} ms CPU {bytesPerFrame,6} bytes");
}
