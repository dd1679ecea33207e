/// <summary>Keeps a panel below anything that covers the top of the phone's screen. Nothing in the game uses this.</summary>
public sealed class CanvasPropertyOverrider : Component
{
    public bool isSafeCanvas = true;

    protected override void OnStart()
    {
        if (!isSafeCanvas) return;
        Owner.MakeRect().AnchorMax = new Vector2(1, (Screen.Height - Screen.TopInset) / Screen.Height);
    }
}
