namespace Hub;

/// <summary>Keeps a figure of the hero in the costume that the player chose.</summary>
public sealed class WornCostume : Component
{
    string costume = "";

    // The costume can change while the figure is visible, because the wardrobe opens on top.
    protected override void OnFrame() => UpdateSkin();
    protected override void OnEnable() => UpdateSkin();

    void UpdateSkin()
    {
        var current = PimbrelMain.Manager.Instance.PlayerNameAnimation;
        if (current == costume) return;
        costume = current;
        Get<RigRenderer>().Skin = HeroCostume.SkinOf(costume);
    }
}
