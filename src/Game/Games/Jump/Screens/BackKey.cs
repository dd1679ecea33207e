namespace PimbrelJump;

/// <summary>The back key closes the popup on top; without one it pauses the run.</summary>
sealed class BackKey : Component
{
    public Button pause = null!;

    protected override void OnFrame()
    {
        if (Input.WasPressed(Key.Escape) && !PopupEntrance.GoBack()) pause.Clicked?.Invoke();
    }
}
