namespace PimbrelJump;

/// <summary>An offer to play without ads. Nothing sells it here yet, so no button leads to it.</summary>
public sealed class UINoAds : Component
{
    public Button closeBtn = null!, buyNoAds = null!;
    public SceneObject glowObj = null!;

    protected override void OnEnable()
    {
        closeBtn.Clicked += () => Owner.ActiveSelf = false;
        buyNoAds.Clicked += RemoveAds;
        glowObj.RotateBy(360, 3).Ease(Ease.Linear).Loops(-1).Unscaled().Id(this);
    }

    protected override void OnDisable()
    {
        closeBtn.Clicked = buyNoAds.Clicked = null;
        Tweens.Kill(this);
        if (Time.Scale == 0) Time.Scale = 1;
    }

    public void RemoveAds() { }
}
