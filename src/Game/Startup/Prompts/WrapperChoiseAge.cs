using Startup;

namespace duzero.sdk;

/// <summary>The first-run question about the player's age.</summary>
public sealed class WrapperChoiseAge : Component
{
    public const string Template = "Popup/UIChooseAge";

    const int MinTimeAutoClose = 6;

    public required Button btClose;

    /// <summary>Seconds after which the question closes by itself; with less than 6, it waits for the player.</summary>
    public int TimeAutoClose = -1;

    bool isCallAction;

    protected override void OnStart()
    {
        btClose.Clicked += onClose;
        if (TimeAutoClose >= MinTimeAutoClose) After(TimeAutoClose, onClose);
    }

    public void onClose()
    {
        if (isCallAction) return;
        isCallAction = true;
        FirstRunInterstitial.Show();
        SDKManager.Instance!.onCloseLangAge(2);
        Owner.Destroy();
    }
}
