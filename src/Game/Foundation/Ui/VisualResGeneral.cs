/// <summary>Shows icon and background in two images, either of which may be missing.</summary>
public sealed class VisualResGeneral : VisualResUIBase
{
    public override Image? BG { get; set; }
    public override Image? Icon { get; set; }

    public override void Init(DataResource? data, Sprite? bgDf, Sprite? iconDf, byte star)
    {
        if (data?.dataTypeResource is not { } key) return;
        var table = DB_SpriteResourceSO.Instance;
        BG?.Sprite = bgDf ?? (data.GetIdBg() >= 1 ? table.GetBg(data.GetIdBg()) : table.GetBg(key));
        Icon?.Sprite = iconDf ?? (data.GetIdIcon() >= 1 ? table.GetIcon(data.GetIdIcon()) : table.GetIcon(key));
    }
}
