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

    void DrawTab()
    {
        ShowTab(chooseSkinButton, !CarpetSelectedShop);
        ShowTab(chooseCarpetButton, CarpetSelectedShop);
        Clear();
        foreach (var page in Chosen.Pages)
        {
            var place = elementPrefab.Clone(contentPanelSkin);
            place.ActiveSelf = true;
            foreach (var item in page.listDataShopSkin)
                if (item._done || item._ticket > 0 || item._numberAds > 0)
                    Draw(item, place);
            var dot = _dotPrefab.Owner.Clone(_partheDot).Get<Dot>()!;
            dot.Owner.ActiveSelf = true;
            ListDot.Add(dot);
        }
        pages.SetUp(Chosen.Pages.Count, Math.Max(Chosen.Pages.FindIndex(static p => p.listDataShopSkin.Exists(static i => i._use)), 0));
        ShowItems();
    }

    protected override void OnLateFrame()
    {
        for (var i = 0; i < ListDot.Count; i++)
            if (i == pages.Nearest) ListDot[i].OnDot();
            else ListDot[i].OffDot();
    }

    void Draw(DataShopSkinNew item, SceneObject page)
    {
        if (Chosen.PictureOf(item) is not { } picture) return;
        var element = elementSkinPrefab.Owner.Clone(page).Get<ElementSkin>()!;
        element.Owner.ActiveSelf = true;
        element.Init(this, item, picture, CarpetSelectedShop ? CallChangeSkinCarpet : CallChangeSkin);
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

    static void ShowTab(Button tab, bool isChosen)
    {
        tab.Get<Image>()!.Sprite = Assets.Sprite(isChosen ? "art/ui/tab-on" : "art/ui/tab-off");
        tab.Owner.Children[1].ActiveSelf = isChosen;
    }
}
