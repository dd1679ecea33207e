using System.Globalization;

namespace Pomzig;

/// <summary>Edits the goals and limits of a level. Changes apply to a copy until they are saved.</summary>
public sealed class UILevelInfoPanel : Component
{
    /// <summary>Whether the time is limited.</summary>
    public required Toggle toggle;
    public required Toggle fruitCountToggle, scoreCountToggle;
    public required TextField timeRemaining, moveCountInput, scoreRemaining;
    public required UISelectMission uiSelectMission;
    public required Image iconMissionImage;
    public required TextField requireMissionAmountInput;

    /// <summary>Parent of the goals.</summary>
    public required SceneObject holderMission;
    public required UIRequireDisplay requirePrefab;

    readonly List<UIRequireDisplay> requireDisplays = [];
    UIEditMode uiEditMode = null!;
    List<MissionRequire> missionRequires = [];
    MissionRequire newMissionRequire = new();
    LevelData levelData = new();
    Action<LevelData>? onApply;

    public void Initialize(UIEditMode editor)
    {
        uiEditMode = editor;
        requireMissionAmountInput.Changed += text => newMissionRequire.requireAmount = Number(text, newMissionRequire.requireAmount);
        moveCountInput.Changed += text => levelData.moveAmount = Number(text, levelData.moveAmount);
        timeRemaining.Changed += text => levelData.timeRemaining = Number(text, levelData.timeRemaining);
        scoreRemaining.Changed += text => levelData.scoreRemaining = Number(text, levelData.scoreRemaining);
        toggle.Changed += isOn => levelData.timeCount = isOn;
        fruitCountToggle.Changed += isOn => levelData.hasMoveCount = isOn;
        scoreCountToggle.Changed += isOn => levelData.hasScoreCount = isOn;
    }

    public void Active(LevelData data, Action<LevelData> onApply)
    {
        Owner.ActiveSelf = true;
        this.onApply = onApply;
        levelData = new LevelData(data);
        moveCountInput.Text = Text(data.moveAmount);
        timeRemaining.Text = Text(data.timeRemaining);
        scoreRemaining.Text = Text(data.scoreRemaining);
        toggle.IsChecked = data.timeCount;
        fruitCountToggle.IsChecked = data.hasMoveCount;
        scoreCountToggle.IsChecked = data.hasScoreCount;
        missionRequires = [.. data.missionRequires];
        ShowMissionInfo();
    }

    public void SelectMission() => uiSelectMission.Active(item =>
    {
        newMissionRequire = new MissionRequire
        {
            itemID = item.itemID,
            itemType = item.itemType,
            requireAmount = Number(requireMissionAmountInput.Text, 0),
        };
        iconMissionImage.Sprite = item.icon;
    });

    /// <summary>Adds a copy, so that the next goal can be prepared without changing this one.</summary>
    public void AddMission()
    {
        if (newMissionRequire is not { itemID: > 0, requireAmount: > 0 }) return;
        missionRequires.Add(new MissionRequire
        {
            itemID = newMissionRequire.itemID,
            itemType = newMissionRequire.itemType,
            requireAmount = newMissionRequire.requireAmount,
        });
        ShowMissionInfo();
    }

    public void ClearAll()
    {
        missionRequires.Clear();
        ShowMissionInfo();
    }

    public void SaveInfo()
    {
        Close();
        levelData.missionRequires = [.. missionRequires];
        onApply?.Invoke(levelData);
    }

    public void Close()
    {
        uiEditMode.showInfo = false;
        Owner.ActiveSelf = false;
    }

    void ShowMissionInfo() => UIRequireDisplay.Fill(requireDisplays, requirePrefab, holderMission, [.. missionRequires]);

    static int Number(string text, int fallback) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : fallback;

    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
