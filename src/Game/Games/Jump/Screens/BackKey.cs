namespace PimbrelJump;

/// <summary>The back key closes the popup on top; without one it pauses the run, and so does putting the window away.</summary>
sealed class BackKey : Component
{
    public Button pause = null!;

    protected override void OnFrame()
    {
        if (Input.WasPressed(Key.Escape) && !PopupEntrance.GoBack()) pause.Clicked?.Invoke();
    }

    protected override void OnFocus(bool focused)
    {
        if (!focused && GameManager.Instance is { IsStart: true, gameOver: false } && PopupEntrance.Top == null) pause.Clicked?.Invoke();
    }
}
