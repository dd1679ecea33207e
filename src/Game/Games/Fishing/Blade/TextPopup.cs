using System.Collections;

/// <summary>A text that stays for a moment, then jumps up and vanishes.</summary>
public sealed class TextPopup : Component
{
    public float moveSpeed = 50, scaleDuration = 0.1f, holdDuration = 0.6f;
    public Vector2 startScale = Vector2.One, endScale = Vector2.One;

    protected override void OnStart() => Run(HoldAndVanish());

    IEnumerator HoldAndVanish()
    {
        var start = Owner.LocalPosition;
        yield return Wait.Seconds(holdDuration);
        var elapsed = 0f;
        while (elapsed < scaleDuration)
        {
            elapsed += Time.Delta;
            Owner.LocalScale = Vector2.Lerp(endScale, startScale, Math.Clamp(elapsed / scaleDuration, 0, 1));
            Owner.LocalPosition = start + new Vector2(0, moveSpeed * (scaleDuration + elapsed) / scaleDuration);
            yield return Wait.Frame;
        }
        Owner.Destroy();
    }
}
