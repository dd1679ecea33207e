namespace Games;

/// <summary>Disables a button briefly as it appears, so that it doesn't take taps meant for what was there before.</summary>
public sealed class DelayedButton : Component
{
    const float Seconds = 0.8f;

    protected override void OnEnable()
    {
        Get<Button>().Interactable = false;
        After(Seconds, () => Get<Button>().Interactable = true);
    }
}
