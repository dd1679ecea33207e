using duzero.sdk;

/// <summary>Offers a rewarded ad and tells the player when there is none.</summary>
public static class RewardVideo
{
    /// <summary>Pays only while who asks is still there: a late answer after the end of its game is dropped.</summary>
    public static void Watch(string placement, Component asker, Action reward) => Watch(placement, () =>
    {
        if (asker.Exists()) reward();
    });

    /// <summary>Pays only for a video that was watched to its reward.</summary>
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
