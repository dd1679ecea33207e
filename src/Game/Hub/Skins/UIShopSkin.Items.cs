namespace PimbrelMain;

public sealed partial class UIShopSkin
{
    public SceneObject contentPanelSkin = null!, _partheDot = null!;

    /// <summary>Templates of a page, an item and a page's dot.</summary>
    public SceneObject elementPrefab = null!;
    public ElementSkin elementSkinPrefab = null!;
    public Dot _dotPrefab = null!;
    public PageSnap pages = null!;

    readonly List<ElementSkin> ListCurrentSkin = [];
    readonly List<Dot> ListDot = [];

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
                if (item._done || item._ticket > 0 || item._numberAds > 0)
                    Draw(item, grid);
            var dot = _dotPrefab.Owner.Clone(_partheDot).Get<Dot>();
            dot.Owner.ActiveSelf = true;
            ListDot.Add(dot);
        }
        pages.SetUp(CurrentTab.Pages.Count,
            Math.Max(CurrentTab.Pages.FindIndex(static p => p.listDataShopSkin.Exists(static i => i._use)), 0));
        ShowItems();
    }

    protected override void OnLateFrame()
    {
        for (var i = 0; i < ListDot.Count; i++)
            if (i == pages.Nearest) ListDot[i].OnDot();
            else ListDot[i].OffDot();
    }

    void Draw(DataShopSkinNew item, SceneObject grid)
    {
        if (CurrentTab.SpriteOf(item) is not { } sprite) return;
        var element = elementSkinPrefab.Owner.Clone(grid).Get<ElementSkin>();
        element.Owner.ActiveSelf = true;
        element.Init(this, item, sprite, CarpetSelectedShop ? CallChangeSkinCarpet : CallChangeSkin);
        ListCurrentSkin.Add(element);
    }

    /// <summary>Updates every item: whether it is owned, worn, previewed, or too expensive.</summary>
    public void ShowItems(ElementSkin? previewed = null)
    {
        foreach (var element in ListCurrentSkin) element.Show(element == previewed);
    }

    void Clear()
    {
        foreach (var dot in ListDot) dot.Owner.Destroy();
        foreach (var page in contentPanelSkin.Children)
            if (page != elementPrefab)
                page.Destroy();
        ListDot.Clear();
        ListCurrentSkin.Clear();
    }

    static void ShowTab(Button tab, bool isSelected)
    {
        tab.Get<Image>().Sprite = Assets.Sprite(isSelected ? "art/ui/tab-on" : "art/ui/tab-off");
        tab.Owner.Children[1].ActiveSelf = isSelected;
    }
}
