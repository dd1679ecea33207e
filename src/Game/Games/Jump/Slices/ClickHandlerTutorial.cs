namespace PimbrelJump;

/// <summary>Forwards taps on its object to a tutorial. Nothing in the game uses this.</summary>
public sealed class ClickHandlerTutorial : Component, IPointerClick
{
    public Action? clickHander;

    void IPointerClick.PointerClick(in PointerEvent e) => clickHander?.Invoke();
}
