namespace Pomzig;

/// <summary>One catalogue entry in the picker.</summary>
public sealed class UISelectMissionButton : Component
{
    public required Image iconImg;

    public void SetData(ItemObjectSO item, Action<ItemObjectSO> onPicked)
    {
        iconImg.Sprite = item.icon;
        Get<Button>().Clicked = () => onPicked(item);
        Owner.ActiveSelf = true;
    }
}
