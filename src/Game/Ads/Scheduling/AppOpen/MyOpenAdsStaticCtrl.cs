using duzero.sdk;
using GamePlugins;

/// <summary>A full-screen promotion whose picture comes from the network. Its close button appears after some seconds.</summary>
public sealed class MyOpenAdsStaticCtrl : BasePopup
{
    public const string Template = "Popup/MyOpenAdsStatic";
    const float SecondsToClose = 3;

    /// <summary>A tap on the picture also closes the promotion.</summary>
    public bool isClose = true;
    string _link = "";

    // Set by the layout
    public SceneObject btCclose = null!;
    public Image imgBg = null!;

    public void initAds(bool close, string imgurl, string linkstore)
    {
        _link = linkstore;
        btCclose.ActiveSelf = false;
        if (close) After(SecondsToClose, () => btCclose.ActiveSelf = true, unscaled: true);
        ImageLoader.loadImageTexture(imgurl, 720, 1280, picture =>
        {
            if (picture != null && !IsDestroyed) imgBg.Sprite = picture;
        });
    }

    public void onClickAds()
    {
        if (isClose) OnCloseClick();
        GameHelper.Instance.OrNull()?.gotoLink(_link);
    }
}
