using Pomzig;

/// <summary>Gives something in the editor's jar the fruit that it waits for.</summary>
public abstract class FruitInfoPanel : Component
{
    public Image iconMissionImage = null!;
    public UISelectMission uiSelectMission = null!;

    protected UIEditMode uiEditMode = null!;
    FruitItemObjectSO? picked;

    public void Initialize(UIEditMode editor) => uiEditMode = editor;

    public void Active()
    {
        uiEditMode.showInfo = true;
        Owner.ActiveSelf = true;
    }

    /// <summary>Nothing but a fruit will do.</summary>
    public void SelectMission() => uiSelectMission.Active(item =>
    {
        picked = item as FruitItemObjectSO;
        iconMissionImage.Sprite = picked?.icon;
    });

    public void AddMission()
    {
        if (picked != null) Apply(picked);
        Close();
    }

    public void Close()
    {
        uiEditMode.showInfo = false;
        Owner.ActiveSelf = false;
    }

    protected abstract void Apply(FruitItemObjectSO fruit);
}
