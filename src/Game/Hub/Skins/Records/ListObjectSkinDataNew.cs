namespace PimbrelMain;

/// <summary>A stored page of the wardrobe.</summary>
public sealed class ListObjectSkinDataNew
{
    public List<DataShopSkinNew> listDataShopSkin = [];
}
