/// <summary>Hears the phone's messages about app-open ads, consent and focus.</summary>
public sealed class GameAdsHelperBridge : Component
{
    /// <summary>0: the consent step ended without an answer; 1: the text is the answer.</summary>
    public static event Action<int, string>? CBRequestGDPR;

    /// <summary>For the device facade to call when no consent form is due.</summary>
    public static void NotShown() => CBRequestGDPR?.Invoke(0, "0");
}
