using PimbrelMain;

/// <summary>Layout of the wardrobe.</summary>
public static class SkinShopScreen
{
    public static UIShopSkin Build(SceneObject popups) => popups.HubPopup("Skins", "skins_title", 1000, 1560, null).Parent!.Add<UIShopSkin>();
}
