namespace duzero.sdk;

/// <summary>The visible part of a native ad: images, texts and the button.</summary>
public sealed class AdsNativeObject : Component
{
    // Set by the layout
    public Image contentImg = null!;
    public Image? iconImg;
    public Label headlineTxt = null!;
    public Label bodyTxt = null!;
    public Label? callActionTxt;
    public Button btntGame = null!;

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
        callActionTxt?.SetTextByKey("ad_install");
        Owner.ActiveSelf = true;
    }

    public void onclickGamePromo()
    {
        if (duZeroPromo == null || adType != 1) return;
        FIRhelper.Instance?.onclickNativePromo(duZeroPromo);
        SDKManager.Instance?.onClickAd();
    }
}
