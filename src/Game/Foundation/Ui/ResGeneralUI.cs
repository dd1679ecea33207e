/*
 * Init stores the entry and its tap callback, writes the amount and passes the background and icon
 * on to the visual. It accepts every entry, so ResUI never searches past it in its list. Taps
 * arrive through OnClickRes, which RewardLayout connects.
 */
using System.Globalization;

/// <summary>Shows any entry as an icon with its amount.</summary>
public sealed class ResGeneralUI : ResUIBase
{
    public required VisualResUIBase visual;
    public Label? txtValue;

    /// <summary>Text before the number.</summary>
    public string xValue = "";

    /// <summary>Text after the number.</summary>
    public string endValue = "";

    DataResource? data;
    Action? _cb;

    public override Label? TextValue => txtValue;
    public override Image? Icon => visual.Icon;

    public override void Init(DataResource data, Action? onClick)
    {
        this.data = data;
        _cb = onClick;
        VisualTextAmount(data.GetAmount());
        visual.Init(data, data.bg, data.icon, 0);
    }

    public override bool CanVisual(DataResource data) => true;
    public override DataResource? GetData() => data;

    public override void VisualTextAmount(int value)
    {
        // With "x" before the number, 1500 becomes "x1,500", while 0 and negative amounts leave
        // the label empty.
        txtValue?.Text = value < 1 ? "" : xValue + value.ToString("N0", CultureInfo.InvariantCulture) + endValue;
    }

    public void OnClickRes() => _cb?.Invoke();
}
