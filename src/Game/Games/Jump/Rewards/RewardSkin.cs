using Hub;

namespace PimbrelJump;

/// <summary>Offers the costume that was found in a run, for an ad.</summary>
public sealed class RewardSkin : Component
{
    const string Placement = "adsBonus";

    public required Button btnClaim, btnNoThank;

    /// <summary>The hero in the offered costume.</summary>
    public required RigRenderer hero;
    public required UIGetSkin uIGetSkin;

    static GameManager Game => GameManager.Instance!;

    public void Initialize(string name)
    {
        ChainSkinPimbrel(name);
        btnClaim.Clicked = ClaimAds;
        btnNoThank.Clicked = NoThankSkin;
    }

    public void ChainSkinPimbrel(string name) => hero.Skin = HeroCostume.SkinOf(name);

    public void ClaimAds() => RewardVideo.Watch(Placement, this, ClaimSkin);

    public void ClaimSkin()
    {
        Game.minigame.SetSkinName(Game._nameSkinPimbre);
        // If the reward arrives late, the popup would cover whatever the player is doing by now.
        if (!IsLive) return;
        uIGetSkin.Initialize(Game._nameSkinPimbre);
        uIGetSkin.ActiveUI();
        Owner.Parent!.ActiveSelf = false;
    }

    public void NoThankSkin()
    {
        Game.ContinueAfterSkinOffer();
        Owner.Parent!.ActiveSelf = false;
    }
}
