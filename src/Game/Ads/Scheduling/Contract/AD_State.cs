namespace duzero.sdk;

/// <summary>State of an ad request, as reported by loads and shows. Names that end in 2 are for the second ad of a sequence.</summary>
public enum AD_State
{
    AD_NONE,
    AD_LOAD_FAIL,
    AD_LOAD_OK,
    AD_LOAD_OK_WAIT,
    AD_SHOW_FAIL,
    AD_SHOW,

    /// <summary>A rewarded ad hasn't ended in time; its end may still be reported.</summary>
    AD_SHOW_MISS_CB,
    AD_REWARD_FAIL,
    AD_REWARD_OK,
    AD_CLOSE,
    AD_LOAD_FROM_EXIST,
    AD_SHOW_FAIL2,
    AD_SHOW2,
    AD_CLOSE2,
}
