using Pimbrel;

namespace Merge;

/// <summary>Shows the fruit that a chapter asks for, and the item that it earns, until the fruit has been made.</summary>
public sealed class ChapterGoal : Component
{
    public required Image prize, fruit;

    static DataBuildManager? CurrentGoal => DataBuildManager.Instance;

    public void SetUp()
    {
        Owner.ActiveSelf = CurrentGoal is { Is: false, mergeType: > 0 };
        if (!Owner.ActiveSelf) return;
        prize.Sprite = CurrentGoal!.sprite;
        fruit.Sprite = DataManager.Instance!.itemObjectContainer.GetItemObject(CurrentGoal.mergeType, ItemType.Fruit)?.icon;
    }

    protected override void OnFrame()
    {
        if (CurrentGoal is not { Is: true } completed) return;
        Owner.ActiveSelf = false;
        UIManager.Instance!.ShowPopup<ChapterPrizePopup>().SetIcon(completed.sprite);
    }
}
