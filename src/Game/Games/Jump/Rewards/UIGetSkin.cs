namespace PimbrelJump;

/// <summary>Shows the costume that has just become the player's own; it can be put on at once.</summary>
public sealed class UIGetSkin : Component
{
    public Label _nameSkin = null!;
    public Button btnUse = null!, btnTapToContinue = null!;

    /// <summary>The hero in the new costume.</summary>
    public RigRenderer hero = null!;

    public void Initialize(string name)
    {
        ChainSkinPimbrel(name);
        _nameSkin.Say(name);
        btnTapToContinue.Clicked = ComeUIGameOver;
        btnUse.Clicked = () => Use(name);
    }

    public void ChainSkinPimbrel(string name) => hero.Skin = HeroCostume.SkinOf(name);

    public void ActiveUI() => Owner.ActiveSelf = Owner.Parent!.ActiveSelf = true;

    public void ComeUIGameOver()
    {
        GameManager.Instance!.GoOnFromCostume();
        Owner.Parent!.ActiveSelf = false;
    }

    void Use(string costume)
    {
        var game = GameManager.Instance!;
        game.minigame.Wear(costume);
        game.SetSkin();
        ComeUIGameOver();
    }
}
