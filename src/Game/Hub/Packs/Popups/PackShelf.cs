/*
 * Fills the row once, when the component starts, with a button for each active pack, that of the
 * open popup included. Tapping another pack's button queues that pack and hides the popup.
 */
namespace master;

/// <summary>The row below a pack's popup that leads to the other packs on offer.</summary>
public sealed class PackShelf : Component
{
    const float Size = 104, IconSize = Size * 0.62f, Gap = 10;

    public required BasePack popup;

    protected override void OnStart()
    {
        if (popup.isDispose) return;
        var offers = popup.iapManager.GetAllPackData().Where(popup.iapManager.IsActive).ToList();
        // A single active pack leaves nothing to switch to, so the row stays empty.
        if (offers.Count < 2) return;
        Owner.Row(Gap);
        foreach (var pack in offers) AddButton(pack);
    }

    void AddButton(DB_Pack pack)
    {
        var isShown = pack.type == popup.type;
        var button = Owner.Ui(pack.type.ToString(), 0, 0, Size, Size).Picture(isShown ? "art/ui/round-lemon" : "art/ui/round-cream");
        button.Ui("Icon", 0, 4, IconSize, IconSize).Add(new Image { Sprite = pack.config?.picture, KeepProportions = true });
        if (!isShown) button.OnTap(() => Open(pack.type));
    }

    /// <summary>
    /// Queues the pack before hiding, so that it is already waiting when this popup closes.
    /// </summary>
    void Open(PackType type)
    {
        SoundManager.Instance.PlaySFX("Click");
        popup.iapManager.AddPromoWait(type);
        popup.Hide(false);
    }
}
