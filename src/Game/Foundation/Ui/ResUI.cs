/// <summary>Shows one reward entry through the first of its visuals that can draw it.</summary>
public sealed class ResUI : Component
{
    public ResUIBase[] visual = [];

    DataResource? data;
    bool isInit;

    public void Init(DataResource? data, Action? onClickRes = null)
    {
        if (data == null) return;
        HideVisualsOnce();
        this.data = data;
        if (GetVisual() is not { } selected) return;
        selected.Init(data, onClickRes);
        selected.Show();
    }

    /// <summary>Returns the visual for the current entry, or null if there is none yet.</summary>
    public ResUIBase? GetVisual() => data == null ? null : Array.Find(visual, v => v.CanVisual(data)) ?? visual.FirstOrDefault();

    protected override void OnCreate() => HideVisualsOnce();

    void HideVisualsOnce()
    {
        if (isInit) return;
        isInit = true;
        foreach (var one in visual) one.Hide();
    }
}
