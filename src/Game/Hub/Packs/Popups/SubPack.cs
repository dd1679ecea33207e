using duzero.sdk;

namespace master;

/// <summary>The popup of the subscription, with the store's terms.</summary>
public sealed class SubPack : BasePack
{
    public Button btnPolicy = null!, btnTermOfUs = null!;

    public override void Setup()
    {
        base.Setup();
        // Hide links that have no page to open.
        btnPolicy.Owner.ActiveSelf = AppConfig.urlPolicy != "";
        btnTermOfUs.Owner.ActiveSelf = AppConfig.urlTerms != "";
        btnPolicy.Clicked = static () => InappHelper.Instance?.onclickPolicy();
        btnTermOfUs.Clicked = static () => InappHelper.Instance?.onclickTermsofuse();
    }
}
