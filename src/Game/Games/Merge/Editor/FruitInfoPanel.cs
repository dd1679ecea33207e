using Pomzig;

/// <summary>Panel for choosing the fruit that an object in the editor's jar waits for.</summary>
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

    /// <summary>Opens the picker, which accepts only fruits here.</summary>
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
