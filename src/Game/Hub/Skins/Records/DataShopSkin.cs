namespace PimbrelMain;

/// <summary>A costume or a slice style as the wardrobe offers it.</summary>
public sealed class DataShopSkin
{
    public Sprite? _avatar;

    /// <summary>Unique; also the key of its text.</summary>
    public string _name = "";

    /// <summary>Name of the figure's skin or of the slice style.</summary>
    public string _nameAnimtion = "";

    /// <summary>The player's own.</summary>
    public bool _done;

    /// <summary>Worn.</summary>
    public bool _use;

    /// <summary>Price in tickets; 0 is not for tickets.</summary>
    public int _ticket;

    /// <summary>Above 0 it is for a video.</summary>
    public int _numberAds;
}
