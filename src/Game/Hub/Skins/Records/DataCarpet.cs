namespace PimbrelMain;

/// <summary>How the slice styles look, from the asset "hub/slice-styles".</summary>
public sealed class DataCarpet
{
    public List<Carpet> carpets = [];
}
