using duzero.sdk;

namespace master;

/// <summary>The popup of the subscription, with the store's terms.</summary>
public sealed class SubPack : BasePack
{
    public Button btnPolicy { get; private set; } = null!;
    public Button btnTermOfUs { get; private set; } = null!;

    public override void Setup()
    {
        base.Setup();
        btnPolicy = Owner.Get("Window/Policy").Get<Button>();
        btnTermOfUs = Owner.Get("Window/Terms").Get<Button>();
        // Hide links that have no page to open.
        btnPolicy.Owner.ActiveSelf = AppConfig.urlPolicy != "";
        btnTermOfUs.Owner.ActiveSelf = AppConfig.urlTerms != "";
        btnPolicy.Clicked = static () => InappHelper.Instance?.onclickPolicy();
        btnTermOfUs.Clicked = static () => InappHelper.Instance?.onclickTermsofuse();
    }
}
