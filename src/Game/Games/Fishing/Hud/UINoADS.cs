using Games;

namespace Fishing;

/// <summary>The offer to play without ads, made on the start screen.</summary>
public sealed class UINoADS : NoAdsPanel
{
    protected override string Placement => "fishing";

    public void Initialize()
    {
        GameManager.Instance!.PauseHandler();
        popup.Open();
    }

    public override void Clear()
    {
        if (popup.IsClosing) return;
        GameManager.Instance!.UnPauseHandler();
        popup.Close();
    }
}
