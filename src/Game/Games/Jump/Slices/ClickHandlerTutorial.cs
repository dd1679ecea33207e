namespace PimbrelJump;

/// <summary>Hands a tap on its object to whoever guides the player. Nothing in the game uses this.</summary>
public sealed class ClickHandlerTutorial : Component, IPointerClick
{
    public Action? clickHander;

    void IPointerClick.PointerClick(in PointerEvent e) => clickHander?.Invoke();
}
