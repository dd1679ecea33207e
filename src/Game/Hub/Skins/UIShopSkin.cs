namespace PimbrelMain;

/// <summary>The wardrobe: costumes for the hero and styles for the cake slices, to look at, to get and to wear.</summary>
public sealed partial class UIShopSkin : BaseUI
{
    public Button chooseSkinButton = null!, chooseCarpetButton = null!;
    public DemoSkinInShopSkin demoSkinInShopSkin = null!;

    SkinShelf skins = null!, carpets = null!;

    /// <summary>The tab of the slice styles is chosen.</summary>
    public bool CarpetSelectedShop { get; private set; }
    public bool _CarpetSelectedShop => CarpetSelectedShop;

    /// <summary>The costumes on offer, owned or not; the jump game looks here for those that it may still give.</summary>
    public List<ListObjectSkinData> _listSkin
    {
        get
        {
            _ = skins.Pages;
            return skins.Offered;
        }
    }

    public List<ListObjectSkinDataNew> listSkin => skins.Pages;
    public List<ListObjectSkinDataNew> listCarpetData => carpets.Pages;

    SkinShelf Chosen => CarpetSelectedShop ? carpets : skins;

    public void Offer(Wardrobe wardrobe)
    {
        skins = new(wardrobe.skins, "ListObjectSkin_", "SkinCount", "_isOpenFirstTime");
        carpets = new(wardrobe.slices, "ListObjectCarpet_", "SkinCountCarpet", "_isOpenFirstTimeCarpet");
    }

    public bool IsOwned(string name) => skins.Items.Concat(carpets.Items).Any(item => item._done && item._name == name);

    /// <summary>Makes an item the player's own, whatever tab is open.</summary>
    public void SetDoneSkinInData(string name)
    {
        skins.Own(item => item._name == name);
        carpets.Own(item => item._name == name);
    }

    /// <summary>Makes a costume that was won in the jump game the player's own.</summary>
    public void SaveDataRewardInGame(string animationName)
    {
        skins.Own(item => item._nameAnimtion == animationName);
        CarpetSelectedShop = false;
    }

    /// <summary>Wears an item of the chosen tab; the games take it from the hub's manager.</summary>
    public void SetUseSkinInData(string name)
    {
        if (Chosen.Wear(name) is not { } worn) return;
        if (CarpetSelectedShop) Manager.Instance.NameCarpet = worn._nameAnimtion;
        else Manager.Instance.PlayerNameAnimation = worn._nameAnimtion;
    }

    /// <summary>Puts a costume on, whatever tab is chosen.</summary>
    public void WearCostume(string name)
    {
        CarpetSelectedShop = false;
        SetUseSkinInData(name);
    }

    protected override void OnEnable()
    {
        chooseSkinButton.Clicked = () => Choose(false);
        chooseCarpetButton.Clicked = () => Choose(true);
        demoSkinInShopSkin.SetAnimation(Manager.Instance.PlayerNameAnimation, false);
        demoSkinInShopSkin.SetAnimation(Manager.Instance.NameCarpet, true);
        DrawTab();
    }

    void Choose(bool isCarpets)
    {
        SoundManager.Instance.PlaySFX("Click");
        if (CarpetSelectedShop == isCarpets) return;
        CarpetSelectedShop = isCarpets;
        DrawTab();
    }
}
