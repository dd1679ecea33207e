namespace PimbrelJump;

/// <summary>The back key closes the popup on top; without one it pauses the run.</summary>
sealed class BackKey : Component
{
    public Button pause = null!;

    protected override void OnFrame()
    {
        if (!Input.WasPressed(Key.Escape)) return;
        var popups = Owner.Parent!.GetAllBelow<PopupEntrance>();
        var button = popups.Count == 0 ? pause : popups[^1].Window.Find("Close")?.Get<Button>();
        button?.Clicked?.Invoke();
    }
}
