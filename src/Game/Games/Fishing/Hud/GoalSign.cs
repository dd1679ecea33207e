namespace Fishing;

/// <summary>Reminds the player that their chapter is waiting for the gift, and shows the prize for it.</summary>
public sealed class GoalSign : Component
{
    public SceneObject sign = null!;
    public Image prize = null!;

    protected override void OnEnable()
    {
        sign.ActiveSelf = UINewItemPopup.IsGiftNeeded;
        if (Pimbrel.DataBuildManager.Instance?.sprite is { } sprite) prize.Sprite = sprite;
    }
}
