namespace PimbrelMain;

/// <summary>The skins of the slice styles.</summary>
public sealed class DataCarpet
{
    public List<Carpet> carpets = [.. new DataConvertCarpetToIndex().dataConvertCarpets.Select(static style => new Carpet
    {
        _name = style._name,
        skeletonGraphic = style.index == 0 ? "" : "skin-" + style._name.ToLowerInvariant(),
    })];

    /// <summary>Returns the figure's skin for a style.</summary>
    public string FindSkeleton(string name) => carpets.Find(c => c._name == name)?.skeletonGraphic ?? "";
}
