namespace PimbrelJump;

/// <summary>Shows the costume that has just become the player's own.</summary>
public sealed class UIGetSkin : Component
{
    public Label _nameSkin = null!;
    public Button btnTapToContinue = null!;

    /// <summary>The hero in the new costume.</summary>
    public RigRenderer hero = null!;

    public void Initialize(string name)
    {
        ChainSkinPimbrel(name);
        _nameSkin.Say(name);
        btnTapToContinue.Clicked = ComeUIGameOver;
    }

    public void ChainSkinPimbrel(string name) => hero.Skin = HeroCostume.SkinOf(name);

    public void ActiveUI() => Owner.ActiveSelf = Owner.Parent!.ActiveSelf = true;

    public void ComeUIGameOver()
    {
        GameManager.Instance!.GoOnFromCostume();
        Owner.Parent!.ActiveSelf = false;
    }
}
