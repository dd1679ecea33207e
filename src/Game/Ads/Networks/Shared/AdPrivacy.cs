namespace duzero.sdk;

/// <summary>
/// Privacy rules for all ad networks, based on the player's age and consent. Consent counts as refused until it is given.
/// </summary>
public static class AdPrivacy
{
    const string KeyAge = "mem_age_child", KeyConsent = "mem_ss_consent_ir", KeyAsked = "mem_show_CMP";
    const int DefaultAge = 14, ChildAgeLimit = 13;
    const int Unknown = -1, Refused = 0, Given = 1;

    /// <summary>
    /// Purposes that personalised ads require, by index in the consent string: storage, creating a profile, and using it.
    /// </summary>
    static readonly int[] personalPurposes = [0, 2, 3];

    static AdPrivacy() => Statics.OnReset(() => Changed = null);

    public static event Action? Changed;

    public static bool IsChild => Prefs.GetInt(KeyAge, DefaultAge) < ChildAgeLimit;

    /// <summary>Whether the consent form has been shown; it is shown only once.</summary>
    public static bool WasAsked
    {
        get => Prefs.GetInt(KeyAsked) >= 1;
        set => Prefs.SetBool(KeyAsked, value);
    }

    /// <summary>Whether the player has answered the consent form.</summary>
    public static bool IsAnswered => Prefs.GetInt(KeyConsent, Unknown) != Unknown;

    public static bool AllowsPersonalAds => !IsChild && Prefs.GetInt(KeyConsent, Unknown) == Given;

    public static void SetAge(int years) => Store(KeyAge, years);

    /// <param name="purposes">A 1 for each purpose that is allowed, a 0 for each that is not.</param>
    public static void SetConsent(string purposes) => Store(KeyConsent, Allows(purposes) ? Given : Refused);

    static bool Allows(string purposes) =>
        purposes.All(c => c is '0' or '1')
            && Array.TrueForAll(personalPurposes, purpose => purpose < purposes.Length && purposes[purpose] == '1');

    static void Store(string key, int value)
    {
        Prefs.SetInt(key, value);
        Changed?.Invoke();
    }
}
