/// <summary>Plays a click sound when its object is tapped.</summary>
public sealed class ButtonMusic : Component, IPointerClick
{
    void IPointerClick.PointerClick(in PointerEvent e) => SoundManager.Instance.OrNull()?.PlaySFX("Click");
}
