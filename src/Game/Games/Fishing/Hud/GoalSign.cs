namespace Fishing;

/// <summary>Reminds the player that their chapter is waiting for the gift, and shows the prize for it.</summary>
public sealed class GoalSign : Component
{
    public required SceneObject sign;
    public required Image prize;

    protected override void OnEnable()
    {
        sign.ActiveSelf = UINewItemPopup.IsGiftNeeded;
        if (Pimbrel.DataBuildManager.Instance?.sprite is { } sprite) prize.Sprite = sprite;
    }
}
