namespace duzero.sdk;

// Ad unit ids from the remote settings: one for each network and ad format, and lists by placement.
public sealed partial class FIRhelper
{
    const string LowFloorIds = "cf_full_img";

    static bool ReadDefaultIds()
    {
        var ads = AdsHelper.Instance!;
        var changed = false;
        foreach (var (name, value) in Remote.Members("admob_defaultid_android"))
        {
            (AdsBase? Network, int Code)? match = name switch
            {
                "admob" => (ads.adsAdmobMy, AdCode.AdMob),
                "applovin" => (ads.adsApplovinMax, AdCode.Max),
                "iron" => (ads.adsIron, AdCode.LevelPlay),
                _ => null,
            };
            if (match is not { } target) continue;
            foreach (var (kind, id) in Remote.Object(value, name))
                SetDefaultId(target.Network.OrNull(), target.Code, kind, Remote.Text(id));
            changed = true;
        }
        return changed;
    }

    static void SetDefaultId(AdsBase? network, int code, string kind, string id)
    {
        if (kind.Contains("cf_banner", StringComparison.Ordinal)) network?.setBannerId(id);
        else if (kind.Contains("cf_open", StringComparison.Ordinal)) Prefs.SetString($"mem_df{code}_open_id", id);
        else if (code == AdCode.AdMob && kind.Contains(LowFloorIds, StringComparison.Ordinal)) Prefs.SetString("mem_df_full_img_id", id);
        else if (kind.Contains("cf_full", StringComparison.Ordinal)) network?.setFullId(id);
        else if (kind.Contains("cf_gift", StringComparison.Ordinal)) network?.setGiftId(id);
    }

    static bool ReadPlacements()
    {
        var kinds = Remote.Members("cf_ids_placement");
        foreach (var (kind, value) in kinds)
        {
            var entries = new List<string>();
            var lastIds = "";
            foreach (var (name, settings) in Remote.Object(value, kind))
            {
                var placement = Remote.Object(settings, name);
                if (!placement.TryGetValue("list", out var list)) throw new FormatException(name + " has no list of ids");
                lastIds = Remote.Text(list);
                var priority = placement.TryGetValue("idx_high_priority", out var index) ? Remote.Int(index) : -1;
                entries.Add($"{name},{priority},{lastIds}");
            }

            var placements = string.Join('#', entries);
            if (kind == LowFloorIds) SetLowFloorIds(placements);
            else if (kind == "cf_immersive") SetBoardIds(lastIds);
            else AdProfileKeys.Placements.Apply(Profile, new() { [kind] = placements });
        }
        return kinds.Count > 0;
    }

    static void SetLowFloorIds(string placements)
    {
        Prefs.SetString(PrefKeys.LowFloorPlacements, placements);
        (AdsHelper.Instance!.adsAdmobMyLower as AdsAdmobMyLow)?.initIdLow(placements);
    }

    static void SetBoardIds(string ids)
    {
        Prefs.SetString(PrefKeys.ImmersiveAdIds, ids);
        GoogleHelper.Instance?.initListIds(ids);
    }
}
