namespace PimbrelMain;

/// <summary>The shop tab: a stall that is still closed.</summary>
static class ShopScreen
{
    public static ShopUI Build(SceneObject tab)
    {
        tab.UiFill("Ground").Picture("art/hub/backgrounds/tab-shop", takesPointers: true);
        tab.TabTitle("shop_title", "ribbon-strawberry");
        tab.UiAt("Stall", 60, 680, 960, 982).Picture("art/hub/shop/stall-closed");
        var sign = tab.UiAt("Sign", 260, 1070, 560, 166).Picture("art/ui/panel-cream");
        sign.LocalRotation = -3;
        sign.Ui("Lock", -195, 4, 104, 104).Picture("art/ui/icon-lock");
        sign.UiFill("Text", new Border(134, 24, 30, 24)).Words("store_missing_title", 56);
        tab.UiAt("Shadow", 640, 1664, 360, 62).Picture("art/hub/hero-shadow");
        tab.UiAt("Hero", 612, 1274, 410, 428).Figure("art/hero/hero", "sad");
        return tab.Add<ShopUI>();
    }
}
