using duzero.sdk;
using PimbrelMain;

/// <summary>The offer to play without ads, from wherever it is made. The videos that a player chooses to watch stay.</summary>
public static class NoAds
{
    /// <summary>What the store calls it.</summary>
    public const string Product = "removeads";

    public static string Price => InappHelper.Instance.OrNull()?.getPrice(Product) ?? "";

    /// <summary>Adds a round button, which goes with the ads.</summary>
    public static Button NoAdsButton(this SceneObject parent, float x, float y, float size, Vector2? anchor = null)
    {
        var button = parent.Ui("NoAds", x, y, size, size, anchor).Picture("art/ui/round-cream").Icon("art/ui/icon-no-ads", size * 0.66f, 0, 4).OnTap(null);
        parent.Add<WhileAds>(a => a.offer = button);
        return button.Get<Button>()!;
    }

    /// <summary>Asks the store; the action runs when the ads are gone.</summary>
    public static void Buy(string where, SceneObject offer, Action? bought = null)
    {
        SoundManager.Instance.PlaySFX("Click");
        var isStarted = InappHelper.Instance.OrNull()?.BuyPackage(Product, where, result =>
        {
            if (result.status != 1) return;
            Toast.Say("shop_no_ads_text");
            if (offer.Exists()) bought?.Invoke();
        }) ?? false;
        if (!isStarted) ShopUI.SayWhyNot(Product);
    }
}
