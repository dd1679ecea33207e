/*
 * Draws the figure and keeps the data that belongs to the loaded one. Draw has Pose apply the
 * tracks to the bones, combines each bone with its parent, and then DrawParts places the sprites.
 * CurrentFigure loads on demand and refills the parts and the per-bone arrays, so it must be read
 * before any of them is used.
 */
namespace Engine;

public sealed partial class RigRenderer
{
    /// <summary>
    /// Null makes the next read of CurrentFigure load again.
    /// </summary>
    RigFigure? figure;
    RigPart[] parts = [];
    RigPose[] pose = [];
    Matrix3x2[] matrices = [];
    float[] alphas = [];

    public override Box LocalBounds =>
        Box.Around(Vector2.Zero, CurrentFigure.Size).Grow(CurrentFigure.Reach).Transform(DrawingTransform(CurrentFigure.Size));

    public override void Draw(Painter painter)
    {
        var currentFigure = CurrentFigure;
        Pose(lanes.Count - 1);
        for (var i = 0; i < matrices.Length; i++)
        {
            var bone = currentFigure.Bones[i];
            matrices[i] = pose[i].MatrixAround(bone.Pivot);
            alphas[i] = Math.Clamp(pose[i].Alpha, 0, 1);
            if (bone.Parent < 0) continue;
            // Reads the parent's finished matrix, so a parent must come before its children in
            // Bones. Alpha multiplies likewise: 0.5 under a parent of 0.5 gives 0.25.
            matrices[i] *= matrices[bone.Parent];
            alphas[i] *= alphas[bone.Parent];
        }
        var previousAlpha = painter.Alpha;
        var opacity = painter.Alpha * Tint.A;
        // Overlapping parts faded one by one would show through each other, so they fade as a
        // group; a single part needs none.
        var isFaded = opacity < 0.99f && parts.Length > 1;
        if (isFaded)
        {
            painter.PushFade(LocalBounds, opacity);
            // The group's opacity already includes this alpha and the tint's, so both become 1 to
            // avoid fading twice.
            painter.Alpha = 1;
        }
        DrawParts(painter, currentFigure, isFaded ? Tint.WithAlpha(1) : Tint);
        if (!isFaded) return;
        painter.PopFade();
        painter.Alpha = previousAlpha;
    }

    void DrawParts(Painter painter, RigFigure currentFigure, Color tint)
    {
        var previous = painter.Matrix;
        var transform = DrawingTransform(currentFigure.Size) * previous;
        painter.KeepsTogether = true;
        foreach (var part in parts)
        {
            var alpha = part.Bone < 0 ? 1 : alphas[part.Bone];
            if (alpha <= 0) continue;
            painter.Matrix = part.Bone < 0 ? transform : matrices[part.Bone] * transform;
            var size = part.Sprite.Size;
            painter.Sprite(part.Sprite, new Box(-part.Sprite.Pivot.X * size.X, -part.Sprite.Pivot.Y * size.Y, size.X, size.Y),
                tint.WithAlpha(tint.A * alpha));
        }
        painter.KeepsTogether = false;
        painter.Matrix = previous;
    }

    /// <summary>The figure that belongs to the current path and skin.</summary>
    RigFigure CurrentFigure
    {
        get
        {
            if (figure != null) return figure;
            figure = RigFigure.Of(Figure);
            parts = Figure == "" ? [] : figure.PartsOf(Skin == "" ? Figure : $"{Figure}.{Skin}");
            var count = figure.Bones.Length;
            // An equal count keeps the arrays; Pose and Draw overwrite their old contents.
            if (pose.Length != count)
            {
                pose = new RigPose[count];
                matrices = new Matrix3x2[count];
                alphas = new float[count];
            }
            foreach (var lane in lanes) lane.Resume(figure);
            return figure;
        }
    }

    /// <summary>Returns the transform from pixels around the drawing's centre to the object's space.</summary>
    Matrix3x2 DrawingTransform(Vector2 size)
    {
        var flip = FlipX ? -1 : 1;
        if (Owner.Rect is { } rect)
        {
            var area = rect.Local;
            // The smaller ratio fits the whole drawing: 100 x 100 in an area of 200 x 100 gives 1,
            // not 2. An empty size would divide by zero.
            var scale = size.X > 0 && size.Y > 0 ? MathF.Min(area.Width / size.X, area.Height / size.Y) : 1;
            return Matrix3x2.CreateScale(scale * flip, scale) * Matrix3x2.CreateTranslation(area.Center);
        }
        var unit = 1 / PixelsPerUnit;
        // Shifting before the flip mirrors the drawing about its pivot. With pivot (0.5, 0) and
        // height 200, it moves up 100, putting its lower edge at the origin.
        return Matrix3x2.CreateTranslation((new Vector2(0.5f) - Pivot) * size) * Matrix3x2.CreateScale(flip * unit, unit);
    }

    /// <summary>Computes the pose of all tracks up to the given one.</summary>
    void Pose(int highestTrack)
    {
        _ = CurrentFigure;
        Array.Fill(pose, RigPose.SetUp);
        // Lower tracks go first so that higher ones act on their result; -1 leaves the set-up
        // pose.
        for (var track = 0; track <= highestTrack; track++) lanes[track].Apply(pose);
    }
}
