namespace PimbrelMain;

/// <summary>Shows the hero in a costume on a slice of a style.</summary>
public sealed class DemoSkinInShopSkin : Component
{
    public RigRenderer pimbrelAnimation = null!, pimbrelAnimationCarpet = null!;
    public DataCarpet _dataCarpet = new();

    public void SetAnimation(string name, bool carpet)
    {
        if (carpet)
        {
            pimbrelAnimationCarpet.Skin = _dataCarpet.FindSkeleton(name);
            pimbrelAnimationCarpet.Play("anim_main");
            return;
        }
        pimbrelAnimation.Skin = HeroCostume.SkinOf(name);
        pimbrelAnimation.Play("idle", true);
    }

    /// <summary>Lets the hero be happy for a moment.</summary>
    public void Cheer()
    {
        pimbrelAnimation.Play("happy");
        pimbrelAnimation.Queue("idle", true);
    }
}
