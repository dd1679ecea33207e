using duzero.sdk;
using PimbrelMain;

namespace Hub;

/// <summary>The purchase that removes ads, offered in several places. Videos that the player chooses to watch remain.</summary>
public static class NoAds
{
    /// <summary>The product's id in the store.</summary>
    public const string Product = "removeads";

    public static string Price => InappHelper.Instance?.getPrice(Product) ?? "";

    /// <summary>Adds a round button, which disappears when ads are removed.</summary>
    public static Button NoAdsButton(this SceneObject parent, float x, float y, float size, Vector2? anchor = null)
    {
        var button = parent.Ui("NoAds", x, y, size, size, anchor).Picture("art/ui/round-cream")
            .Icon("art/ui/icon-no-ads", size * 0.66f, 0, 4).OnTap(null);
        parent.Add(new NoAdsOffer { offer = button });
        return button.Get<Button>();
    }

    /// <summary>Starts the purchase. Once it is paid, <paramref name="bought"/> is called, unless the offer no longer exists.</summary>
    public static void Buy(string where, SceneObject offer, Action? bought = null)
    {
        SoundManager.Instance.PlaySFX("Click");
        var isStarted = InappHelper.Instance?.BuyPackage(Product, where, result =>
        {
            if (result.status != 1) return;
            Toast.Show("shop_no_ads_text");
            if (offer.Exists()) bought?.Invoke();
        }) ?? false;
        if (!isStarted) ShopUI.ShowPurchaseError(Product);
    }
}
