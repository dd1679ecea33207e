namespace PimbrelMain;

/// <summary>The shop tab: a stall that is still closed.</summary>
static class ShopScreen
{
    public static ShopUI Build(SceneObject tab)
    {
        tab.UiFill("Ground").Picture("art/hub/backgrounds/tab-shop", takesPointers: true);
        tab.TabTitle("shop_title", "ribbon-strawberry");
        tab.Ui("Stall", 0, 120, 620, 620).Picture("art/ui/tab-shop-on").Get<Image>()!.KeepShape = true;
        var sign = tab.Ui("Sign", 0, -40, 520, 170).Picture("art/ui/panel-cream");
        sign.LocalRotation = -4;
        sign.UiFill("Text", 24).Words("store_missing_title", 58);
        tab.Ui("Lock", 0, 90, 150, 150).Picture("art/ui/icon-lock");
        return tab.Add<ShopUI>();
    }
}
