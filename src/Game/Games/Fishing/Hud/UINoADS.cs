using Games;

namespace Fishing;

/// <summary>The offer to play without ads, made on the start screen.</summary>
public sealed class UINoADS : NoAdsPanel
{
    protected override string Placement => "fishing";

    public override void Initialize()
    {
        GameManager.Instance!.PauseHandler();
        base.Initialize();
    }

    public override void Clear()
    {
        if (popup.IsClosing) return;
        GameManager.Instance!.UnPauseHandler();
        base.Clear();
    }
}
