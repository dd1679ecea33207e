using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>Paints on a Skia canvas, on the processor or on a graphics card.</summary>
/// <param name="isSynchronous">Whether every drawing is sharp from the first frame, however long that takes; for single images.</param>
sealed partial class CanvasPainter(GRContext? gpu, bool isSynchronous = false) : Painter, IDisposable
{
    static readonly Sprite white = Engine.Sprite.Plain(round: false), disc = Engine.Sprite.Plain(round: true);

    readonly Bands? bands = gpu == null ? new() : null;
    readonly Atlas atlas = new(gpu, isSynchronous);
    readonly SKPaint shapePaint = new() { IsAntialias = true };
    readonly SKPathBuilder outline = new();
    readonly SKRoundRect roundRect = new();
    SKCanvas canvas = null!;
    Matrix3x2 matrix = Matrix3x2.Identity;
    bool isStill;

    /// <summary>Number of calls to the canvas in this frame.</summary>
    public int DrawCalls { get; private set; }

    bool IsSoftware => bands != null;

    /// <summary>The scale at which drawings are cached.</summary>
    public float PlainScale => atlas.PlainScale;

    public override Matrix3x2 Matrix
    {
        get => matrix;
        set
        {
            matrix = value;
            isStill = false;
        }
    }

    public override float Alpha { get; set; } = 1;
    public override float Grey { get; set; }

    /// <summary>Begins a frame; the scale is in target pixels per reference pixel.</summary>
    public void Begin(SKCanvas target, float plainScale)
    {
        canvas = bands?.Begin(target) ?? target;
        // A renderer that failed may have left a clip or layer open.
        canvas.RestoreToCount(1);
        DrawCalls = 0;
        atlas.NextFrame(plainScale);
    }

    /// <summary>Ends a frame, drawing whatever is left in the current run.</summary>
    public void End()
    {
        DrawRun();
        bands?.Draw();
    }

    public void Dispose()
    {
        atlas.Dispose();
        bands?.Dispose();
    }

    internal override void Start(in Matrix3x2 transform, bool still)
    {
        matrix = transform;
        isStill = still;
    }

    public override void Fill(Box area, Color color, float cornerRadius = 0)
    {
        PrepareCanvas();
        if (cornerRadius > 0) canvas.DrawRoundRect(area.X, area.Y, area.Width, area.Height, cornerRadius, cornerRadius, PaintFor(color));
        else canvas.DrawRect(area.X, area.Y, area.Width, area.Height, PaintFor(color));
    }

    public override void Polygon(ReadOnlySpan<Vector2> corners, Color color)
    {
        if (corners.Length < 3) return;
        PrepareCanvas();
        Outline(corners, closed: true);
        canvas.DrawPath(outline, PaintFor(color));
    }

    public override void Line(ReadOnlySpan<Vector2> points, float width, Color color, bool closed = false)
    {
        if (points.Length < 2) return;
        PrepareCanvas();
        Outline(points, closed);
        var paint = PaintFor(color);
        paint.IsStroke = true;
        paint.StrokeWidth = width;
        paint.StrokeCap = SKStrokeCap.Round;
        paint.StrokeJoin = SKStrokeJoin.Round;
        canvas.DrawPath(outline, paint);
        paint.IsStroke = false;
    }

    public override void Circle(Vector2 center, float radius, Color color) =>
        Sprite(disc, Box.Around(center, new Vector2(2 * radius)), color);

    public override void PushClip(Box area, float cornerRadius = 0)
    {
        DrawRun();
        canvas.Save();
        PrepareCanvas();
        var rect = new SKRect(area.X, area.Y, area.Right, area.Top);
        roundRect.SetRect(rect, cornerRadius, cornerRadius);
        if (cornerRadius > 0) canvas.ClipRoundRect(roundRect, antialias: true);
        else canvas.ClipRect(rect, antialias: !IsAxisAligned(matrix));
    }

    public override void PushClipCircle(Vector2 center, float radius) =>
        PushClip(Box.Around(center, new Vector2(2 * radius)), radius);

    public override void PopClip()
    {
        DrawRun();
        canvas.Restore();
    }

    public override void PushFade(Box area, float alpha)
    {
        PrepareCanvas();
        shapePaint.ColorF = new SKColorF(1, 1, 1, alpha);
        canvas.SaveLayer(new SKRect(area.X, area.Y, area.Right, area.Top), shapePaint);
    }

    public override void PopFade()
    {
        DrawRun();
        canvas.Restore();
    }

    void Outline(ReadOnlySpan<Vector2> points, bool closed) => outline.AddPoly(MemoryMarshal.Cast<Vector2, SKPoint>(points), closed);

    void PrepareCanvas() => PrepareCanvas(matrix);

    /// <summary>Ends the current run and prepares the canvas for something that can't be part of one.</summary>
    void PrepareCanvas(in Matrix3x2 m)
    {
        DrawRun();
        canvas.SetMatrix(new SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1));
    }

    SKPaint PaintFor(Color color)
    {
        shapePaint.ColorF = ApplyGreyAndAlpha(color);
        DrawCalls++;
        return shapePaint;
    }

    SKColorF ApplyGreyAndAlpha(Color color)
    {
        if (Grey > 0)
        {
            var light = 0.299f * color.R + 0.587f * color.G + 0.114f * color.B;
            color = Color.Lerp(color, new Color(light, light, light, color.A), Grey);
        }
        return new SKColorF(color.R, color.G, color.B, color.A * Alpha);
    }
}
