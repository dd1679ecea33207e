using duzero.sdk;

/// <summary>Offers a rewarded ad and tells the player when there is none.</summary>
public static class RewardVideo
{
    /// <summary>Drops the reward if <paramref name="asker"/> no longer exists, as when the answer comes after the end of its game.</summary>
    public static void Watch(string placement, Component asker, Action reward) => Watch(placement, () =>
    {
        if (asker.Exists()) reward();
    });

    /// <summary>Calls <paramref name="reward"/> only if the video was watched long enough.</summary>
    public static void Watch(string placement, Action reward)
    {
        var answer = AdsHelper.Instance.OrNull()?.showGift(placement, GameRes.LevelCommon(), false, Hear, false, true, true) ?? -1;
        if (answer != 0) Toast.Say("no_ad");

        void Hear(AD_State state)
        {
            if (state == AD_State.AD_REWARD_OK) reward();
            else if (state == AD_State.AD_SHOW_FAIL) Toast.Say("no_ad");
        }
    }
}
