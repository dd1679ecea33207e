/*
 * Registers a builder for each promotion's template name; both get their picture and close button
 * from `Build` and then connect the taps to their own component.
 */
namespace Ads;

/// <summary>Templates of the two full-screen promotions: an image to tap, and a close button in the corner.</summary>
static class PromotionLayouts
{
    public static void Register()
    {
        Templates.Register(PopupMyOpenAds.Template, popup =>
        {
            var (image, close) = Build(popup);
            // The popup needs the `Button` itself, because it disables it for three seconds
            // whenever it is enabled.
            var ad = popup.Add(new PopupMyOpenAds { imgContent = image.Get<Image>(), btClose = close.GetOrAdd<Button>() });
            image.OnTap(ad.onclickAds);
            close.OnTap(ad.onClickClose);
        });
        Templates.Register(MyOpenAdsStaticCtrl.Template, popup =>
        {
            var (image, close) = Build(popup);
            // Takes the whole object, as `initAds` hides it and shows it later only if closing is
            // allowed.
            var ad = popup.Add(new MyOpenAdsStaticCtrl { imgBg = image.Get<Image>(), btCclose = close });
            image.OnTap(ad.onClickAds);
            close.OnTap(ad.OnCloseClick);
        });
    }

    static (SceneObject Image, SceneObject Close) Build(SceneObject popup)
    {
        popup.MakeRect().SizeDelta = Canvas.Size;
        var image = popup.UiFill("Picture").Picture("art/ads/backdrop", Color.Hex("#FFD98A"), takesPointers: true);
        return (image, popup.Ui("Close", -85, -85, 112, 112, Vector2.One).Picture("art/ui/button-close"));
    }
}
