using Pimbrel;

namespace Merge;

/// <summary>Shows the fruit that a chapter asks for, and the item that it earns, until the fruit has been made.</summary>
public sealed class ChapterGoal : Component
{
    public required Image prize, fruit;

    public void SetUp()
    {
        if (DataBuildManager.Instance is not { Is: false, mergeType: > 0 } goal)
        {
            Owner.ActiveSelf = false;
            return;
        }
        prize.Sprite = goal.sprite;
        fruit.Sprite = DataManager.Instance!.itemObjectContainer.GetItemObject(goal.mergeType, ItemType.Fruit)?.icon;
        Owner.ActiveSelf = true;
    }

    protected override void OnFrame()
    {
        if (DataBuildManager.Instance is not { Is: true } completed) return;
        Owner.ActiveSelf = false;
        UIManager.Instance!.ShowPopup<ChapterPrizePopup>().SetIcon(completed.sprite);
    }
}
