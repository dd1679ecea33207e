using Hub;

namespace PimbrelMain;

/// <summary>Presents a costume that was just won, and offers to wear it.</summary>
public sealed class NewCostume : Component
{
    public required RigRenderer hero;
    public required Label name;
    public required Button use;

    public void Show(string costume)
    {
        hero.Skin = HeroCostume.SkinOf(costume);
        hero.Play("happy", loop: true);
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
