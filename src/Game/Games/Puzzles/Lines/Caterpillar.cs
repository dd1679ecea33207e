namespace Fazzle;

/// <summary>The line as the player sees it: a striped caterpillar whose head is the end of the line.</summary>
public sealed class Caterpillar : Component
{
    /// <summary>Outline, fill and stripes; the first two fill the gaps that the stripes leave at sharp bends.</summary>
    public required LineRenderer[] strokes;
    public required SceneObject head;
    public required SpriteRenderer face;
    public required Sprite happy, sad;

    readonly List<Vector2> line = [];

    public void Stretch(Vector2 from, Vector2 to)
    {
        line.Clear();
        line.Add(from);
        line.Add(to);
        Show();
    }

    /// <summary>
    /// Wraps a line of the given length round the corners. At a progress of 2.5, the line has passed two corners, and the rest
    /// of it is halfway through the turn onto the third side. The line is never drawn longer than its length.
    /// </summary>
    public void WrapAround(List<Vector2> corners, float progress, float length)
    {
        // The head takes its direction from the last piece of the line, which therefore can't be empty.
        const float minLength = 0.02f;
        line.Clear();
        line.Add(corners[0]);
        var cornersPassed = 0;
        while (cornersPassed < Math.Min((int)progress, corners.Count - 2))
        {
            var side = Vector2.Distance(corners[cornersPassed], corners[cornersPassed + 1]);
            if (length < side) break;
            length -= side;
            cornersPassed++;
            line.Add(corners[cornersPassed]);
        }

        var previousHeading = cornersPassed == 0 ? 90 : Heading(corners, cornersPassed - 1);
        var turnAngle = MathF.IEEERemainder(Heading(corners, cornersPassed) - previousHeading, 360);
        var turned = Ease.InOutSine.At(Math.Min(1, progress - cornersPassed));
        line.Add(line[^1] + Math.Max(length, minLength) * Angles.Direction(previousHeading + turned * turnAngle));
        Show();
    }

    public void Smile() => face.Sprite = happy;
    public void Cry() => face.Sprite = sad;

    static float Heading(List<Vector2> corners, int side) => Angles.Of(corners[side + 1] - corners[side]);

    void Show()
    {
        foreach (var stroke in strokes)
        {
            stroke.Points.Clear();
            stroke.Points.AddRange(line);
        }
        head.Position = line[^1];
        head.Rotation = Angles.Of(line[^1] - line[^2]) - 90;
    }
}
