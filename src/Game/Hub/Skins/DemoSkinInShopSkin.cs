using Hub;

namespace PimbrelMain;

/// <summary>The wardrobe's stage: the hero in a costume, on a cake slice in one of its styles.</summary>
public sealed class DemoSkinInShopSkin : Component
{
    public required RigRenderer pimbrelAnimation, pimbrelAnimationCarpet;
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
        pimbrelAnimation.Play("idle", loop: true);
    }

    /// <summary>Plays a short happy animation.</summary>
    public void Cheer()
    {
        pimbrelAnimation.Play("happy");
        pimbrelAnimation.Queue("idle", loop: true);
    }
}
