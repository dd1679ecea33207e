namespace Pomzig;

/// <summary>Picker for an entry of the game's catalogue, with a tab for each type.</summary>
public sealed class UISelectMission : Component
{
    static readonly Color selectedTint = new(0, 1, 0);

    public required Button[] listTabButton;
    public required SceneObject buttonHolder;
    public required UISelectMissionButton missionButtonPrefab;

    readonly List<UISelectMissionButton> listMissionButton = [];
    Action<ItemObjectSO>? callBack;

    public void Active(Action<ItemObjectSO> callBack)
    {
        this.callBack = callBack;
        Owner.ActiveSelf = true;
        ChangeTab(0);
    }

    public void ChangeTab(int index)
    {
        for (var i = 0; i < listTabButton.Length; i++) listTabButton[i].Get<Image>().Tint = i == index ? selectedTint : Color.White;
        var items = DataManager.Instance!.itemObjectContainer.container.Where(item => item.itemType == (ItemType)index).ToList();
        master.MasterHelper.InitListObj(items, missionButtonPrefab, listMissionButton, buttonHolder, ShowItem);

        void ShowItem(UISelectMissionButton button, int row) => button.SetData(items[row], OnSelect);
    }

    public void Close() => Owner.ActiveSelf = false;

    void OnSelect(ItemObjectSO item)
    {
        Close();
        callBack?.Invoke(item);
    }
}
