using duzero.sdk;
using GamePlugins;

/// <summary>A full-screen promotion with a downloaded image. Its close button appears after a few seconds.</summary>
public sealed class MyOpenAdsStaticCtrl : BasePopup
{
    public const string Template = "Popup/MyOpenAdsStatic";
    const float CloseDelay = 3;

    /// <summary>Whether a tap on the image also closes the promotion.</summary>
    public bool isClose = true;
    public required SceneObject btCclose;
    public required Image imgBg;

    string _link = "";

    public void initAds(bool close, string imgurl, string linkstore)
    {
        _link = linkstore;
        btCclose.ActiveSelf = false;
        if (close) After(CloseDelay, () => btCclose.ActiveSelf = true, unscaled: true);
        ImageLoader.loadImageTexture(imgurl, 720, 1280, sprite =>
        {
            if (sprite != null && !IsDestroyed) imgBg.Sprite = sprite;
        });
    }

    public void onClickAds()
    {
        if (isClose) OnCloseClick();
        GameHelper.Instance?.gotoLink(_link);
    }
}
