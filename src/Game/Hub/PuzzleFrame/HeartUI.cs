/// <summary>A heart beside the timer.</summary>
public sealed class HeartUI : Component
{
    public Image img_Hear = null!;

    public void UpdateHeart() => img_Hear.Owner.ActiveSelf = false;
}
