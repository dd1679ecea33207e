namespace PimbrelMain;

/// <summary>Shows off a costume that was just won; it can be put on at once.</summary>
public sealed class NewCostume : Component
{
    public RigRenderer hero = null!;
    public Label name = null!;
    public Button use = null!;

    public void Show(string costume)
    {
        hero.Skin = HeroCostume.SkinOf(costume);
        hero.Play("happy", true);
        name.Say(costume);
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
