using Hub;

namespace PimbrelJump;

/// <summary>Shows the costume that the player has just won, and offers to put it on.</summary>
public sealed class UIGetSkin : Component
{
    public required Label _nameSkin;
    public required Button btnUse, btnTapToContinue;

    /// <summary>The hero in the new costume.</summary>
    public required RigRenderer hero;

    public void Initialize(string name)
    {
        ChainSkinPimbrel(name);
        _nameSkin.SetTextByKey(name);
        btnTapToContinue.Clicked = ComeUIGameOver;
        btnUse.Clicked = () => Use(name);
    }

    public void ChainSkinPimbrel(string name) => hero.Skin = HeroCostume.SkinOf(name);

    public void ActiveUI()
    {
        Owner.Parent!.ActiveSelf = true;
        Owner.ActiveSelf = true;
    }

    public void ComeUIGameOver()
    {
        GameManager.Instance!.ContinueAfterSkinOffer();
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
