namespace PimbrelMain;

/// <summary>The saved state of a costume or a slice style; its sprite is found by its name.</summary>
public sealed class DataShopSkinNew
{
    /// <summary>The item's index on its page when it was saved. Nothing reads it.</summary>
    public int idAvata;

    /// <summary>The page's index when the item was saved. Nothing reads it.</summary>
    public int idListSkin;
    public string _name = "";
    public string _nameAnimtion = "";
    public bool _done;
    public bool _use;
    public int _ticket;
    public int _numberAds;
}
