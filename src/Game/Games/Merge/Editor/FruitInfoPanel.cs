using Pomzig;

namespace Merge;

/// <summary>Panel for choosing the fruit that an object in the editor's jar waits for.</summary>
public abstract class FruitInfoPanel : Component
{
    public required Image iconMissionImage;
    public required UISelectMission uiSelectMission;

    protected UIEditMode uiEditMode = null!;
    FruitItemObjectSO? selectedFruit;

    public void Initialize(UIEditMode editor) => uiEditMode = editor;

    public void Active()
    {
        uiEditMode.showInfo = true;
        Owner.ActiveSelf = true;
    }

    /// <summary>Opens the picker. Anything but a fruit is ignored.</summary>
    public void SelectMission() => uiSelectMission.Active(item =>
    {
        selectedFruit = item as FruitItemObjectSO;
        iconMissionImage.Sprite = selectedFruit?.icon;
    });

    public void AddMission()
    {
        if (selectedFruit != null) Apply(selectedFruit);
        Close();
    }

    public void Close()
    {
        uiEditMode.showInfo = false;
        Owner.ActiveSelf = false;
    }

    protected abstract void Apply(FruitItemObjectSO fruit);
}
