namespace duzero.sdk;

/// <summary>Panel shown for up to three seconds while an interstitial loads.</summary>
public sealed class LoadingAdsCtr : Component
{
    const float Timeout = 3;

    onSHowPgr? _cb;
    string placement = "";

    public void showPgr(string placement, onSHowPgr cb)
    {
        this.placement = placement;
        _cb = cb;
        SetVisible(true);
    }

    protected override void OnEnable() => After(Timeout, () => Finish(0));

    protected override void OnFrame()
    {
        if (_cb != null && AdsHelper.Instance?.isFull4Show(placement, isOpenAds: false, isAll: true) == true) Finish(1);
    }

    void Finish(int state)
    {
        var cb = _cb;
        _cb = null;
        SetVisible(false);
        cb?.Invoke(state);
    }

    void SetVisible(bool isVisible)
    {
        Owner.ActiveSelf = isVisible;
        Owner.Parent?.ActiveSelf = isVisible;
    }
}
