using duzero.sdk;

/// <summary>A full-screen promotion by the publisher. It can be closed after a few seconds.</summary>
public sealed class PopupMyOpenAds : Component
{
    public const string Template = "Popup/PopupMyOpenAds";
    const float CloseDelay = 3;

    public required Button btClose;
    public required Image imgContent;

    MyOpenAdsOb? myads;
    Action<int>? _cbShow;

    /// <summary>Sets the promotion. The callback receives 1 when it appears and 2 when it closes.</summary>
    public void initAds(MyOpenAdsOb ad, Action<int>? cbShow)
    {
        myads = ad;
        _cbShow = cbShow;
        if (ad.texture != null) imgContent.Sprite = ad.texture;
    }

    public void onclickAds()
    {
        onClickClose();
        var target = myads?.gameId ?? "";
        if (target.StartsWith("http", StringComparison.Ordinal)) GameHelper.Instance?.gotoLink(target);
        else if (target != "") GameHelper.Instance?.gotoStore(target);
    }

    public void onClickClose() => Owner.ActiveSelf = false;

    protected override void OnEnable()
    {
        btClose.Interactable = false;
        After(CloseDelay, () => btClose.Interactable = true, unscaled: true);
    }

    protected override void OnStart() => _cbShow?.Invoke(1);

    protected override void OnDisable()
    {
        var callback = _cbShow;
        _cbShow = null;
        callback?.Invoke(2);
    }
}
