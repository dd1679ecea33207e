/// <summary>Keeps a button from taking the taps that were meant for what lay under the finger just before it appeared.</summary>
public sealed class LateButton : Component
{
    const float Seconds = 0.8f;

    protected override void OnEnable()
    {
        Get<Button>()!.Interactable = false;
        After(Seconds, () => Get<Button>()!.Interactable = true);
    }
}
