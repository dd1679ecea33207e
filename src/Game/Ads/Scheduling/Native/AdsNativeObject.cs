namespace duzero.sdk;

/// <summary>The visible part of a native ad: images, texts and the button.</summary>
public sealed class AdsNativeObject : Component
{
    public required Image contentImg;
    public Image? iconImg;
    public required Label headlineTxt;
    public required Label bodyTxt;
    public required Label callActionTxt;
    public required Button btntGame;

    PromoGameOb? duZeroPromo;

    /// <summary>0: a network's ad, which handles its own taps; 1: one of the publisher's other games.</summary>
    public int adType { get; private set; }

    public bool isActiveIcon => iconImg is { Owner.ActiveSelf: true };

    public void switchAdType(int type) => adType = type;

    public void setEnableClick(bool isEnable) => btntGame.IsOn = isEnable;

    /// <summary>Shows an advertised game. A missing image leaves the previous one in place.</summary>
    public void pushPromoToNative(PromoGameOb game, Sprite? ttIcon, Sprite? ttContent)
    {
        if (ttIcon == null && ttContent == null) return;
        duZeroPromo = game;
        if (ttIcon != null && iconImg != null) iconImg.Sprite = ttIcon;
        if (ttContent != null) contentImg.Sprite = ttContent;
        headlineTxt.Text = game.name;
        bodyTxt.SetKeyOrText(game.des);
        callActionTxt.SetTextByKey("ad_install");
        Owner.ActiveSelf = true;
    }

    public void onclickGamePromo()
    {
        if (duZeroPromo == null || adType != 1) return;
        FIRhelper.Instance?.onclickNativePromo(duZeroPromo);
        SDKManager.Instance?.onClickAd();
    }
}
