namespace Games;

/// <summary>Makes the back key close a game's top popup or cancel a pending choice; when there is neither, it pauses the game.</summary>
public sealed class BackKey : Component
{
    /// <summary>Opens the pause popup.</summary>
    public Button? pause;

    /// <summary>Cancels a pending choice in the game; visible only while there is one.</summary>
    public Button? cancel;

    protected override void OnFrame()
    {
        if (!Input.WasPressed(Key.Escape)) return;
        if (PopupRoot.GoBack()) return;
        if (cancel is { IsLive: true })
        {
            cancel.Clicked?.Invoke();
            return;
        }
        // The pause popup would open underneath the tutorial, which waits for its own tap.
        if (pause is { IsLive: true, Interactable: true } && UITutorial.Instance is not { IsGuiding: true }) pause.Clicked?.Invoke();
    }
}
