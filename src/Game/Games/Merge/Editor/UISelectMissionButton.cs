namespace Pomzig;

/// <summary>One thing of the catalogue that can be picked.</summary>
public class UISelectMissionButton : Component
{
    public Image iconImg = null!;

    public void SetData(ItemObjectSO item, Action<ItemObjectSO> picked)
    {
        iconImg.Sprite = item.icon;
        Get<Button>()!.Clicked = () => picked(item);
        Owner.ActiveSelf = true;
    }
}
