namespace PimbrelMain;

/// <summary>The cake-slice styles that the jump game knows.</summary>
public sealed class DataConvertCarpetToIndex
{
    public List<DataConvertCarpet> dataConvertCarpets = [];
}
