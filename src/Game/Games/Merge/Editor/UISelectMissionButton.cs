namespace Pomzig;

/// <summary>One catalogue entry in the picker.</summary>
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
