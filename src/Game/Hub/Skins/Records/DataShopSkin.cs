namespace PimbrelMain;

/// <summary>A costume or a slice style as the wardrobe offers it.</summary>
public sealed class DataShopSkin
{
    public Sprite? _avatar;

    /// <summary>Unique name; also the key of the item's text.</summary>
    public string _name = "";

    /// <summary>Name of the figure's skin or of the slice style.</summary>
    public string _nameAnimtion = "";

    /// <summary>Whether the player owns the item.</summary>
    public bool _done;

    /// <summary>Whether the item is being worn.</summary>
    public bool _use;

    /// <summary>Price in tickets; 0 if it can't be bought with tickets.</summary>
    public int _ticket;

    /// <summary>Above 0 if the item can be unlocked by watching a video.</summary>
    public int _numberAds;
}
