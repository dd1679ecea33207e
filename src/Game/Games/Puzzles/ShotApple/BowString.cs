namespace Fazzle;

/// <summary>The string of the bow: an arrow draws it back, and it trembles when the arrow is released.</summary>
public sealed class BowString : Component
{
    const float SecondsToDraw = 0.3f, SecondsToTremble = 0.45f;

    /// <summary>Outline and fill. Each has three points, and the arrow pulls the middle one.</summary>
    public required LineRenderer[] strokes;

    /// <summary>How far the string is drawn back, in units.</summary>
    public required float drawDistance;

    public void Draw() => Bend(-drawDistance, SecondsToDraw, Ease.OutSine);
    public void Release() => Bend(0, SecondsToTremble, Ease.OutElastic);

    void Bend(float to, float seconds, Ease ease)
    {
        Tweens.Kill(this);
        Tweening.Value(strokes[0].Points[1].X, to, seconds, x =>
        {
            foreach (var stroke in strokes) stroke.Points[1] = new Vector2(x, 0);
        }, this).Ease(ease);
    }
}
