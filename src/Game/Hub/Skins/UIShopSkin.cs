using Hub;

namespace PimbrelMain;

/// <summary>The wardrobe: costumes for the hero and styles for the cake slices, to preview, get and wear.</summary>
public sealed class UIShopSkin : BaseUI
{
    public required Button chooseSkinButton, chooseCarpetButton;
    public required DemoSkinInShopSkin demoSkinInShopSkin;

    /// <summary>Parent of the pages.</summary>
    public required SceneObject contentPanelSkin;

    /// <summary>Parent of the pages' dots.</summary>
    public required SceneObject _partheDot;

    /// <summary>Template of a page.</summary>
    public required SceneObject elementPrefab;

    /// <summary>Template of an item.</summary>
    public required ElementSkin elementSkinPrefab;

    /// <summary>Template of a page's dot.</summary>
    public required Dot _dotPrefab;
    public required PageSnap pages;

    WardrobeTab skins = null!, carpets = null!;
    readonly List<ElementSkin> ListCurrentSkin = [];
    readonly List<Dot> ListDot = [];

    /// <summary>Whether the tab of the slice styles is chosen.</summary>
    public bool CarpetSelectedShop { get; private set; }

    /// <summary>All costumes on offer; the jump game picks its prizes from those that aren't owned yet.</summary>
    public List<ListObjectSkinData> listSkinSO => skins.Offered;
    public List<ListObjectSkinData> _listSkin => listSkinSO;

    public List<ListObjectSkinDataNew> listSkin => skins.Pages;
    public List<ListObjectSkinDataNew> listCarpetData => carpets.Pages;

    /// <summary>The player's tickets.</summary>
    public int countTicket => Manager.Instance.GetTicket();

    WardrobeTab CurrentTab => CarpetSelectedShop ? carpets : skins;

    public void SetWardrobe(Wardrobe wardrobe)
    {
        skins = new(wardrobe.skins, "ListObjectSkin_", "SkinCount", "_isOpenFirstTime");
        carpets = new(wardrobe.slices, "ListObjectCarpet_", "SkinCountCarpet", "_isOpenFirstTimeCarpet");
    }

    public bool IsOwned(string name) => skins.Items.Concat(carpets.Items).Any(item => item._done && item._name == name);

    /// <summary>Saves the items of the chosen tab.</summary>
    public void SaveState() => CurrentTab.Store();

    /// <summary>Loads the items of the chosen tab.</summary>
    public void LoadState() => CurrentTab.Load();

    /// <summary>Shows a costume on the stage.</summary>
    public void CallChangeSkin(string name) => demoSkinInShopSkin.SetAnimation(name, carpet: false);

    /// <summary>Shows a slice style on the stage.</summary>
    public void CallChangeSkinCarpet(string name) => demoSkinInShopSkin.SetAnimation(name, carpet: true);

    /// <summary>Marks an item as owned, whichever tab it is on.</summary>
    public void SetDoneSkinInData(string name)
    {
        skins.MarkOwned(item => item._name == name);
        carpets.MarkOwned(item => item._name == name);
    }

    /// <summary>Marks a costume that was won in the jump game as owned.</summary>
    public void SaveDataRewardInGame(string animationName)
    {
        skins.MarkOwned(item => item._nameAnimtion == animationName);
        CarpetSelectedShop = false;
    }

    /// <summary>Wears an item of the chosen tab, and stores it in the <see cref="Manager"/>, where the games look it up.</summary>
    public void SetUseSkinInData(string name) => Prefs.Atomically(() =>
    {
        if (CurrentTab.Wear(name) is not { } worn) return;
        if (CarpetSelectedShop) Manager.Instance.NameCarpet = worn._nameAnimtion;
        else Manager.Instance.PlayerNameAnimation = worn._nameAnimtion;
    });

    /// <summary>Puts a costume on, whatever tab is chosen.</summary>
    public void WearCostume(string name)
    {
        CarpetSelectedShop = false;
        SetUseSkinInData(name);
    }

    /// <summary>Updates every item: whether it is owned, worn, previewed, or too expensive.</summary>
    public void ShowItems(ElementSkin? previewed = null)
    {
        foreach (var element in ListCurrentSkin) element.Show(element == previewed);
    }

    protected override void OnEnable()
    {
        chooseSkinButton.Clicked = () => SelectTab(false);
        chooseCarpetButton.Clicked = () => SelectTab(true);
        CallChangeSkin(Manager.Instance.PlayerNameAnimation);
        CallChangeSkinCarpet(Manager.Instance.NameCarpet);
        RebuildTab();
    }

    protected override void OnLateFrame()
    {
        for (var i = 0; i < ListDot.Count; i++)
        {
            if (i == pages.Nearest) ListDot[i].OnDot();
            else ListDot[i].OffDot();
        }
    }

    void SelectTab(bool isCarpets)
    {
        SoundManager.Instance.PlaySFX("Click");
        if (CarpetSelectedShop == isCarpets) return;
        CarpetSelectedShop = isCarpets;
        RebuildTab();
    }

    void RebuildTab()
    {
        ShowTab(chooseSkinButton, !CarpetSelectedShop);
        ShowTab(chooseCarpetButton, CarpetSelectedShop);

        Clear();
        foreach (var page in CurrentTab.Pages)
        {
            var grid = elementPrefab.Clone(contentPanelSkin);
            grid.ActiveSelf = true;
            foreach (var item in page.listDataShopSkin)
            {
                if (item._done || item._ticket > 0 || item._numberAds > 0)
                    Draw(item, grid);
            }
            var dot = _dotPrefab.Owner.Clone(_partheDot).Get<Dot>();
            dot.Owner.ActiveSelf = true;
            ListDot.Add(dot);
        }

        var wornPage = CurrentTab.Pages.FindIndex(static page => page.listDataShopSkin.Exists(static item => item._use));
        pages.SetUp(CurrentTab.Pages.Count, Math.Max(wornPage, 0));
        ShowItems();
    }

    void Draw(DataShopSkinNew item, SceneObject grid)
    {
        if (CurrentTab.SpriteOf(item) is not { } sprite) return;
        var element = elementSkinPrefab.Owner.Clone(grid).Get<ElementSkin>();
        element.Owner.ActiveSelf = true;
        element.Init(this, item, sprite, CarpetSelectedShop ? CallChangeSkinCarpet : CallChangeSkin);
        ListCurrentSkin.Add(element);
    }

    void Clear()
    {
        foreach (var dot in ListDot) dot.Owner.Destroy();
        foreach (var page in contentPanelSkin.Children)
        {
            if (page != elementPrefab)
                page.Destroy();
        }
        ListDot.Clear();
        ListCurrentSkin.Clear();
    }

    static void ShowTab(Button tab, bool isSelected)
    {
        tab.Get<Image>().Sprite = Assets.Sprite(isSelected ? "art/ui/tab-on" : "art/ui/tab-off");
        tab.Owner.Get("Mark").ActiveSelf = isSelected;
    }
}
