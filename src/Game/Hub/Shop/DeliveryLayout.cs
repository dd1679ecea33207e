using Hub;

namespace PimbrelMain;

/// <summary>Layout of the popup for delivered goods.</summary>
static class DeliveryLayout
{
    public static void Build(SceneObject popups)
    {
        var window = popups.HubPopup("Delivery", "shop_delivery", 860, 900, ribbon: "ribbon-sky");
        window.Rays(0, 90, 700);
        window.Ui("Gift", 0, 130, 330, 330).Picture("art/ui/gift").Get<Image>().KeepProportions = true;
        var day = window.Ui("Day", 0, 325, 600, 70).Text("", 54);
        var items = window.AddListResUI("Items", 0, -125, 150, 24);
        var claim = window.TextButton("Take", 0, -300, 400, 150, "leaf", "claim");
        popups.Add(new Delivery
        {
            popup = window.FindAbove<PopupRoot>()!,
            day = day.Get<Label>(),
            items = items,
            claim = claim.Get<Button>(),
            close = window.Get("Close").Get<Button>(),
        });
    }
}
