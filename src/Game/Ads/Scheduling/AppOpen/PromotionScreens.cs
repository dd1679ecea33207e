/// <summary>Templates of the two full-screen promotions: a picture to tap, and a close button in the corner.</summary>
static class PromotionScreens
{
    /// <summary>
    /// Both builders run `Build` first, because the components need its picture and button before
    /// the taps can be connected.
    /// </summary>
    public static void Register()
    {
        Templates.Register(PopupMyOpenAds.Template, popup =>
        {
            var (picture, close) = Build(popup);
            // `Build` has already called `Picture` on this object, hence the `!` on its `Image`.
            var ad = popup.Add<PopupMyOpenAds>(a => (a.imgContent, a.btClose) = (picture.Get<Image>()!, close.GetOrAdd<Button>()));
            picture.OnTap(ad.onclickAds);
            close.OnTap(ad.onClickClose);
        });
        Templates.Register(MyOpenAdsStaticCtrl.Template, popup =>
        {
            var (picture, close) = Build(popup);
            // `btCclose` is the object, not a `Button`: this promotion hides it completely until
            // it may be closed.
            var ad = popup.Add<MyOpenAdsStaticCtrl>(a => (a.imgBg, a.btCclose) = (picture.Get<Image>()!, close));
            picture.OnTap(ad.onClickAds);
            close.OnTap(ad.OnCloseClick);
        });
    }

    static (SceneObject Picture, SceneObject Close) Build(SceneObject popup)
    {
        popup.MakeRect().SizeDelta = Canvas.Size;
        // The picture must take pointers, since a tap on it opens the promotion's link.
        var picture = popup.UiFill("Picture").Picture("art/ads/backdrop", Color.Hex("#FFD98A"), takesPointers: true);
        return (picture, popup.Ui("Close", -85, -85, 112, 112, Vector2.One).Picture("art/ui/button-close"));
    }
}
