namespace PimbrelMain;

/// <summary>A page of the wardrobe.</summary>
public sealed class ListObjectSkinData
{
    public List<DataShopSkin> listDataShopSkin = [];
}
