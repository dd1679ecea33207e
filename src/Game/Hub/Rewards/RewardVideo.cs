using duzero.sdk;

namespace Hub;

/// <summary>Offers a rewarded ad and tells the player when there is none.</summary>
public static class RewardVideo
{
    /// <summary>
    /// Offers a video, but drops the reward if <paramref name="owner"/> no longer exists, for example because its game has ended.
    /// </summary>
    public static void Watch(string placement, Component owner, Action reward) => Watch(placement, () =>
    {
        if (owner.Exists()) reward();
    });

    /// <summary>Offers a video, and calls <paramref name="reward"/> if it was watched for long enough.</summary>
    public static void Watch(string placement, Action reward)
    {
        var result = AdsHelper.Instance?.showGift(placement, GameRes.LevelCommon(), isShowWait: false, OnAdState, isHideBtClose: false,
            isAllowShow2: true, isautoClosentfullwhenClick: true) ?? -1;
        if (result != 0) Toast.Show("no_ad");

        void OnAdState(AD_State state)
        {
            if (state == AD_State.AD_REWARD_OK) reward();
            else if (state == AD_State.AD_SHOW_FAIL) Toast.Show("no_ad");
        }
    }
}
