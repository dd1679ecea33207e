namespace PimbrelMain;

/// <summary>Presents a costume that was just won, and offers to wear it.</summary>
public sealed class NewCostume : Component
{
    public RigRenderer hero = null!;
    public Label name = null!;
    public Button use = null!;

    public void Show(string costume)
    {
        hero.Skin = HeroCostume.SkinOf(costume);
        hero.Play("happy", true);
        name.SetTextByKey(costume);
        use.Clicked = () =>
        {
            SoundManager.Instance.PlaySFX("Click");
            UIManager.Instance!.ShopSkin.WearCostume(costume);
            Owner.ClosePopup();
        };
        Owner.OpenPopup();
        SoundManager.Instance.PlaySFX("changeSkinPimbrel");
    }
}
