/// <summary>The back key closes the popup on top of a game; without one it pauses the game, and so does putting the window away.</summary>
public sealed class BackKey : Component
{
    public Button pause = null!;

    /// <summary>Whether there is something to lose while the window is away.</summary>
    public Func<bool> IsPlaying = static () => true;

    protected override void OnFrame()
    {
        if (Input.WasPressed(Key.Escape) && !PopupEntrance.GoBack()) Pause();
    }

    protected override void OnFocus(bool focused)
    {
        if (!focused && PopupEntrance.Top == null && IsPlaying()) Pause();
    }

    void Pause()
    {
        // A pause would lie under the guide, which waits for its own tap.
        if (pause is { IsLive: true, Interactable: true } && UITutorial.Instance is not { IsGuiding: true }) pause.Clicked?.Invoke();
    }
}
