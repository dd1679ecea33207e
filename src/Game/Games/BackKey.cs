/// <summary>The back key closes the popup on top of a game, or calls off what waits for the player's choice; else it pauses the game.</summary>
public sealed class BackKey : Component
{
    public Button pause = null!;

    /// <summary>Calls off what waits for a choice in the game; seen only while something does.</summary>
    public Button? callOff;

    protected override void OnFrame()
    {
        if (!Input.WasPressed(Key.Escape) || PopupEntrance.GoBack()) return;
        if (callOff is { IsLive: true }) callOff.Clicked?.Invoke();
        // A pause would lie under the guide, which waits for its own tap.
        else if (pause is { IsLive: true, Interactable: true } && UITutorial.Instance is not { IsGuiding: true }) pause.Clicked?.Invoke();
    }
}
