namespace PimbrelMain;

/// <summary>The shop tab: a stall that is still closed.</summary>
static class ShopScreen
{
    public static ShopUI Build(SceneObject tab)
    {
        tab.UiFill("Ground").Picture("art/hub/backgrounds/tab-shop", takesPointers: true);
        tab.TabTitle("shop_title", "ribbon-strawberry");
        tab.Ui("Stall", 0, 40, 820, 820).Picture("art/ui/tab-shop-on").Get<Image>()!.KeepShape = true;
        var sign = tab.Ui("Sign", 0, -78, 560, 170).Picture("art/ui/panel-cream");
        sign.LocalRotation = -3;
        sign.Ui("Lock", -205, 4, 110, 110).Picture("art/ui/icon-lock");
        sign.UiFill("Text", new Border(140, 24, 30, 24)).Words("store_missing_title", 60);
        tab.Ui("Shadow", 190, -560, 330, 58).Picture("art/hub/hero-shadow");
        tab.Ui("Hero", 190, -370, 400, 418).Figure("art/hero/hero", "sad");
        return tab.Add<ShopUI>();
    }
}
