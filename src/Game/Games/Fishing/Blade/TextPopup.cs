using System.Collections;

/// <summary>A text that stands for a moment, then jumps up and is gone.</summary>
public sealed class TextPopup : Component
{
    public float moveSpeed = 50, scaleDuration = 0.1f, holdDuration = 0.6f;
    public Vector2 startScale = Vector2.One, endScale = Vector2.One;

    protected override void OnStart() => Run(StandAndGo());

    IEnumerator StandAndGo()
    {
        var start = Owner.LocalPosition;
        yield return Wait.Seconds(holdDuration);
        for (var passed = 0f; passed < scaleDuration;)
        {
            passed += Time.Delta;
            Owner.LocalScale = Vector2.Lerp(endScale, startScale, Math.Clamp(passed / scaleDuration, 0, 1));
            Owner.LocalPosition = start + new Vector2(0, moveSpeed * (scaleDuration + passed) / scaleDuration);
            yield return Wait.Frame;
        }
        Owner.Destroy();
    }
}
