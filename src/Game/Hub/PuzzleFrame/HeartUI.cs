/// <summary>A heart beside the timer.</summary>
public sealed class HeartUI : Component
{
    public required Image img_Hear;

    /// <summary>Hides the heart after it was spent.</summary>
    public void UpdateHeart() => img_Hear.Owner.ActiveSelf = false;
}
