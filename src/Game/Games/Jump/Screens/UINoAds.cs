using Games;

namespace PimbrelJump;

/// <summary>The offer to play without ads, made on the start screen.</summary>
public sealed class UINoAds : NoAdsPanel
{
    protected override string Placement => "jump";

    protected override void OnDisable()
    {
        base.OnDisable();
        // The game must not stay paused once the offer is closed.
        if (Time.Scale == 0) Time.Scale = 1;
    }
}
