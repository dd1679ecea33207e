namespace Fishing;

/// <summary>The line to the hook: it sags while it is loose and trembles under a heavy catch.</summary>
public sealed class FishingLine : Component
{
    const int Segments = 12;
    const float Sag = 0.05f, HeavyMass = 5, Tremble = 0.02f, TremblesPerSecond = 40;

    public required LineRenderer lineRenderer, core;

    public void Show(Vector2 from, Vector2 to, float load)
    {
        var delta = to - from;
        // Perpendicular to the line, pointing down.
        var normal = new Vector2(-delta.Y, delta.X) * (delta.X < 0 ? 1 : -1);
        var bend = BendUnder(load);
        Fill(lineRenderer.Points);
        Fill(core.Points);

        void Fill(List<Vector2> points)
        {
            points.Clear();
            for (var i = 0; i <= Segments; i++)
            {
                var t = i / (float)Segments;
                points.Add(Vector2.Lerp(from, to, t) + normal * (bend * 4 * t * (1 - t)));
            }
        }
    }

    /// <summary>Returns how far the middle of the line bends down, as a fraction of its length.</summary>
    static float BendUnder(float load) => load switch
    {
        <= 0 => Sag,
        > HeavyMass => Tremble * MathF.Sin((float)(Time.Now % 1) * TremblesPerSecond * MathF.Tau),
        _ => 0,
    };
}
