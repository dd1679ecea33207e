using duzero.sdk;

namespace PimbrelJump;

/// <summary>The jump game's way to a rewarded ad.</summary>
static class RewardedAd
{
    /// <summary>Shows an ad and runs the action when the reward is earned, unless whoever asked is gone by then.</summary>
    public static void Ask(string placement, Component asker, Action rewarded)
    {
        AdsHelper.Instance.OrNull()?.showGift(placement, GameRes.LevelCommon(), false, Hear, false, true, true);

        void Hear(AD_State state)
        {
            if (state == AD_State.AD_REWARD_OK && asker.Exists()) rewarded();
        }
    }
}
