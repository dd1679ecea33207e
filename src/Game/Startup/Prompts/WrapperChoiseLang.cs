using Startup;

namespace duzero.sdk;

/// <summary>The first-run question about the language; the one about the age may follow.</summary>
public sealed class WrapperChoiseLang : Component
{
    public const string Template = "Popup/UIChooseLanguage";

    public required Button btClose;

    bool isCallAction;

    protected override void OnStart() => btClose.Clicked += onClose;

    public void onClose()
    {
        if (isCallAction) return;
        isCallAction = true;
        if (SDKManager.AsksForAge)
        {
            SDKManager.Instance!.AskForAge();
        }
        else
        {
            FirstRunInterstitial.Show();
            SDKManager.Instance!.onCloseLangAge(1);
        }
        Owner.Destroy();
    }
}
