/*
 * Turns settings into typed arguments and sends them to the AdMob plug-in through Bridge. The
 * setters share no state, so each may be called again on its own.
 */
using static duzero.sdk.NativeTaps;

namespace duzero.sdk;

// Settings that only the plug-in understands; they are parsed here and passed on.
public sealed partial class AdsAdmobMy
{
    /// <summary>Parses "child,under age of consent,rating".</summary>
    public void targetTing(string? cfdata)
    {
        if (cfdata is not { Length: > 3 }) return;
        var parts = cfdata.Split(',', StringSplitOptions.RemoveEmptyEntries);
        // A child user forces both flags on, whatever the text says: "0,0,3" then sends true,
        // true, 3 instead of false, false, 3.
        var isChild = AdPrivacy.IsChild;
        if (parts.Length == 3)
            Bridge.targetingAdContent(isChild || Number(parts, 0, 0) == 1, isChild || Number(parts, 1, 0) == 1, Number(parts, 2, 0));
    }

    public void setCfNtFull(string? scfntfullClick) => Read(scfntfullClick, [30, 105, 70, 2, 10], Bridge.setCfNtFull);

    public void setCfNtdayClick(string cfdayclick) => Bridge.setCfNtdayClick(cfdayclick);

    public void setCfNtFullFbExcluse(string? scf) => ReadArea(scf, Bridge.setCfNtFullFbExcluse);

    public void setCfNtCl(string? scfntclClick)
    {
        var parts = scfntclClick?.Split(',') ?? [];
        if (parts.Length >= 4) Bridge.setCfNtCl(Number(parts, 0, 20), Number(parts, 1, 85), Number(parts, 2, 2), Number(parts, 3, 50));
    }

    public void setCfNtClFbExcluse(string? scf)
    {
        // Semicolons separate the fields, so the area in the third may itself contain commas;
        // fewer than four fields, or null, sends nothing.
        var parts = scf?.Split(';') ?? [];
        if (parts.Length >= 4) Bridge.setCfNtClFbExcluse(Number(parts, 0, 6), Number(parts, 1, 5), parts[2], Number(parts, 3, 2));
    }

    public void setTypeBnnt(int flagShowBnntMedia) => Bridge.setTypeBnnt(flagShowBnntMedia == 1);
}
