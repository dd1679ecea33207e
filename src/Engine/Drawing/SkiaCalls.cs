using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>Calls Skia directly where SkiaSharp would allocate new objects in every frame.</summary>
static unsafe partial class SkiaCalls
{
    const string Library = "libSkiaSharp";

    public static void DrawTriangles(this SKCanvas canvas, ReadOnlySpan<Vector2> positions, ReadOnlySpan<Vector2> textureCoordinates,
        ReadOnlySpan<uint> colors, ReadOnlySpan<ushort> indices, SKPaint paint)
    {
        fixed (Vector2* position = positions, textureCoordinate = textureCoordinates)
        fixed (uint* color = colors)
        fixed (ushort* index = indices)
        {
            var vertices = sk_vertices_make_copy(SKVertexMode.Triangles,
                positions.Length, position, textureCoordinate, color, indices.Length, index);
            sk_canvas_draw_vertices(canvas.Handle, vertices, SKBlendMode.Modulate, paint.Handle);
            sk_vertices_unref(vertices);
        }
    }

    /// <summary>Draws pixels without copying them: they have to stay in memory as long as the recording that contains them.</summary>
    public static void DrawPixels(this SKCanvas canvas, SKPixmap pixels, int x, int y)
    {
        var image = sk_image_new_raster(pixels.Handle, 0, 0);
        var sampling = SKSamplingOptions.Default;
        sk_canvas_draw_image(canvas.Handle, image, x, y, &sampling, paint: 0);
        sk_image_unref(image);
    }

    /// <summary>Ends the recording and returns it; it has to be freed.</summary>
    public static nint End(this SKPictureRecorder recorder) => sk_picture_recorder_end_recording(recorder.Handle);

    /// <summary>
    /// Draws a recording. It isn't inlined because a method with many variables clears them with wide vector registers,
    /// after which many processors run Skia's code at a third of its speed.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static void Play(this SKCanvas canvas, nint recording) => sk_picture_playback(recording, canvas.Handle);

    public static void Free(nint recording) => sk_picture_unref(recording);

    /// <summary>Draws the path that was built, and leaves the builder empty.</summary>
    public static void DrawPath(this SKCanvas canvas, SKPathBuilder builder, SKPaint paint)
    {
        var path = sk_pathbuilder_detach_path(builder.Handle);
        sk_canvas_draw_path(canvas.Handle, path, paint.Handle);
        sk_path_delete(path);
    }

    [LibraryImport(Library)]
    private static partial nint sk_vertices_make_copy(SKVertexMode mode, int count, Vector2* positions, Vector2* textureCoordinates,
        uint* colors, int indexCount, ushort* indices);

    [LibraryImport(Library)]
    private static partial void sk_canvas_draw_vertices(nint canvas, nint vertices, SKBlendMode blending, nint paint);

    [LibraryImport(Library)]
    private static partial void sk_vertices_unref(nint vertices);

    [LibraryImport(Library)]
    private static partial nint sk_image_new_raster(nint pixels, nint release, nint context);

    [LibraryImport(Library)]
    private static partial void sk_canvas_draw_image(nint canvas, nint image, float x, float y, SKSamplingOptions* sampling, nint paint);

    [LibraryImport(Library)]
    private static partial void sk_image_unref(nint image);

    [LibraryImport(Library)]
    private static partial nint sk_pathbuilder_detach_path(nint builder);

    [LibraryImport(Library)]
    private static partial void sk_canvas_draw_path(nint canvas, nint path, nint paint);

    [LibraryImport(Library)]
    private static partial void sk_path_delete(nint path);

    [LibraryImport(Library)]
    private static partial nint sk_picture_recorder_end_recording(nint recorder);

    [LibraryImport(Library)]
    private static partial void sk_picture_playback(nint picture, nint canvas);

    [LibraryImport(Library)]
    private static partial void sk_picture_unref(nint picture);
}
