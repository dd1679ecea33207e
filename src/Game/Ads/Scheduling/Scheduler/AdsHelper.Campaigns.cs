namespace duzero.sdk;

// Profiles for players who came through certain campaigns, pending until the campaign is known.
public sealed partial class AdsHelper
{
    const int MinCampaignLength = 4;

    /// <summary>Pending profiles, by campaign patterns separated by ','.</summary>
    public Dictionary<string, ObjectAdsCf>? dicRegionWait4Campain;

    /// <summary>Applies the pending profile of the campaign, once that is known.</summary>
    /// <param name="isCheck">False if the campaign hasn't changed, so that its profile is already saved.</param>
    public void checkCampain(bool isCheck)
    {
        if (!isCheck) dicRegionWait4Campain?.Clear();
        checkWaitCampain(dicRegionWait4Campain);
        dicRegionWait4Campain = null;
    }

    public void checkWaitCampain(Dictionary<string, ObjectAdsCf>? dicWait4Campain)
    {
        if (dicWait4Campain is not { Count: > 0 }) return;
        var campaign = SDKManager.Instance?.mediaCampain.ToLowerInvariant() ?? "";
        if (campaign.Length >= MinCampaignLength)
        {
            foreach (var (patterns, profile) in dicWait4Campain)
            {
                foreach (var pattern in patterns.ToLowerInvariant().Split(','))
                {
                    var rule = MatchingRule(pattern.Split('_'), campaign);
                    if (rule > 0) Apply(profile, campaign, rule);
                    if (rule is 1 or 2) break;
                }
            }
        }
        dicWait4Campain.Clear();
    }

    /// <summary>
    /// Returns 0 if the campaign doesn't match. Otherwise, returns 1 if the pattern names no source, 2 if the player came from that source,
    /// or 3 if the source is only the third part of the campaign's name.
    /// </summary>
    static int MatchingRule(string[] pattern, string campaign)
    {
        var prefix = pattern.Length > 1 && pattern[1] != "any" ? pattern[0] + "_" + pattern[1] : pattern[0];
        if (prefix != "cany" && !campaign.StartsWith(prefix + "_", StringComparison.Ordinal)) return 0;
        if (pattern.Length < 3 || pattern[2].Length < 2) return 1;
        if (AppsFlyerHelperScript.Instance?.checkSameSource(pattern[2]) ?? false) return 2;
        return campaign.Split('_').ElementAtOrDefault(2) == pattern[2] ? 3 : 0;
    }

    void Apply(ObjectAdsCf profile, string campaign, int rule)
    {
        currConfig.mediaCampain = campaign;
        currConfig.coppyFromOther(profile);
        currConfig.saveAllConfig();
        initListBN();
        initListFull();
        initListGift();
        Log.Info($"mysdk: ads region helper checkCampain{rule}={campaign}");
    }
}
