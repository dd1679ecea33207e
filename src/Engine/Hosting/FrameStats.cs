using System.Diagnostics;
using System.Globalization;

namespace Engine;

/// <summary>The statistics that F3 shows: frame rate, where the time goes, and how much is drawn.</summary>
sealed class FrameStats
{
    const double Period = 0.5;

    static readonly TextStyle style = new() { Size = 30, Align = Align.Left, Outline = 3 };

    readonly Stopwatch clock = Stopwatch.StartNew();
    TextBlock? text;
    double periodStart, stepStart, stepEnd, drawEnd;
    double stepTime, drawTime, presentTime, maxFrameTime;
    int frames;

    public bool IsShown { get; set; }

    public void BeginFrame() => stepStart = clock.Elapsed.TotalMilliseconds;

    public void EndStep()
    {
        stepEnd = clock.Elapsed.TotalMilliseconds;
        stepTime += stepEnd - stepStart;
    }

    public void EndDraw()
    {
        drawEnd = clock.Elapsed.TotalMilliseconds;
        drawTime += drawEnd - stepEnd;
    }

    public void EndFrame(int drawCalls)
    {
        var now = clock.Elapsed.TotalMilliseconds;
        presentTime += now - drawEnd;
        maxFrameTime = Math.Max(maxFrameTime, now - stepStart);
        frames++;
        var period = now - periodStart;
        if (period < Period * 1000) return;
        if (IsShown) text = TextBlock.Of(Describe(period, drawCalls), style);
        frames = 0;
        maxFrameTime = 0;
        presentTime = 0;
        drawTime = 0;
        stepTime = 0;
        periodStart = now;
    }

    /// <summary>Draws into the upper left corner of the picture.</summary>
    public void Draw(Painter painter, in Matrix3x2 toTarget)
    {
        if (!IsShown || text == null) return;
        painter.Start(Matrix3x2.CreateScale(Screen.Height / Canvas.Size.Y) * toTarget, still: true);
        painter.Alpha = 1;
        painter.Grey = 0;
        painter.Text(text, new Vector2(20, Canvas.Size.Y - 20), Color.White);
    }

    string Describe(double period, int drawCalls) => string.Create(CultureInfo.InvariantCulture, $"""
        {frames * 1000 / period:0} frames/s
        game {stepTime / frames:0.0} ms
        draw {drawTime / frames:0.0} ms
        show {presentTime / frames:0.0} ms
        longest {maxFrameTime:0.0} ms
        {drawCalls} draw calls
        {Count(Scenes.RootList)} objects
        """);

    static int Count(List<SceneObject> objects)
    {
        var count = 0;
        foreach (var item in objects)
        {
            if (item.IsActive)
                count += 1 + Count(item.ChildList);
        }
        return count;
    }
}
