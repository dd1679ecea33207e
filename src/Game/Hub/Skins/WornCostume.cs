/// <summary>Keeps a drawing of the hero in the costume that the player chose.</summary>
public sealed class WornCostume : Component
{
    string costume = "";

    // The costume can change while the figure is visible, because the wardrobe opens on top.
    protected override void OnFrame() => Dress();
    protected override void OnEnable() => Dress();

    void Dress()
    {
        var chosen = PimbrelMain.Manager.Instance.PlayerNameAnimation;
        if (chosen == costume) return;
        costume = chosen;
        Get<RigRenderer>()!.Skin = HeroCostume.SkinOf(costume);
    }
}
