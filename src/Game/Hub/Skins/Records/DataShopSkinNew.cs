namespace PimbrelMain;

/// <summary>The saved state of a costume or a slice style; its sprite is found by its name.</summary>
public sealed class DataShopSkinNew
{
    /// <summary>The item's index on its page, and the page's index, at the time of saving. Nothing reads them.</summary>
    public int idAvata;
    public int idListSkin;
    public string _name = "";
    public string _nameAnimtion = "";
    public bool _done;
    public bool _use;
    public int _ticket;
    public int _numberAds;
}
