namespace Fishing;

/// <summary>An offer to play without ads. Nothing sells it here yet, so no button leads to it.</summary>
public sealed class UINoADS : Component
{
    public Button closeBtn = null!, buyNoAds = null!;
    public SceneObject glowObj = null!;
    public PopupEntrance popup = null!;

    protected override void OnCreate()
    {
        closeBtn.Clicked += Clear;
        buyNoAds.Clicked += RemoveAds;
    }

    public void Initialize()
    {
        GameManager.Instance!.PauseHandler();
        popup.Open();
        glowObj.RotateBy(360, 3).Ease(Ease.Linear).Loops(-1).Unscaled().Id(this);
    }

    public void Clear()
    {
        Tweens.Kill(this);
        GameManager.Instance!.UnPauseHandler();
        Owner.ActiveSelf = false;
    }

    public void RemoveAds() { }
}
