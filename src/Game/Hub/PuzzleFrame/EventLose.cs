namespace Fazzle;

/// <summary>Turns a lost level grey and darkens it.</summary>
public sealed class EventLose : Component
{
    const float Seconds = 0.8f, FinalBrightness = 0.5f;

    public void Call()
    {
        List<(Renderer Part, Color Tint)> parts = [.. Owner.GetAllBelow<Renderer>(withInactive: true).Select(static r => (r, r.Tint))];
        foreach (var (part, _) in parts) part.Grey = 1;
        Tweening.Value(1, FinalBrightness, Seconds, brightness =>
        {
            foreach (var (part, tint) in parts)
            {
                part.Tint = tint with
                {
                    R = tint.R * brightness,
                    G = tint.G * brightness,
                    B = tint.B * brightness,
                };
            }
        }, this).Ease(Ease.Linear);
    }
}
