namespace PimbrelMain;

/// <summary>A row of the timed rewards.</summary>
public sealed class DoneTime : Component
{
    public enum Look { Claim, Ad, Locked, Done }

    public SceneObject BtnAds = null!, iconDone = null!, adsImage = null!, lockImage = null!;
    public Button BtnDone = null!;
    public Image ImgBackGroundBtn = null!, ImgBackGround = null!, ImgIconReward = null!;
    public Label claimText = null!, timeUnlock = null!, quality = null!;

    RewardTime panel = null!;

    public void Init(RewardTime rewardTime, int step)
    {
        panel = rewardTime;
        Owner.Name = $"Step{step + 1}";
    }

    public void SetUpBtn(Look look, HammerInRewardTime step, int minutes, SkinInRewardTime? skin)
    {
        BtnAds.ActiveSelf = look != Look.Done;
        iconDone.ActiveSelf = look == Look.Done;
        adsImage.ActiveSelf = look == Look.Ad;
        lockImage.ActiveSelf = look == Look.Locked;
        claimText.Owner.ActiveSelf = look is Look.Claim or Look.Ad;
        claimText.Say(look == Look.Ad ? "free" : "claim");
        // The film stands before the words.
        claimText.Owner.Rect!.OffsetMin = claimText.Owner.Rect.OffsetMin with { X = look == Look.Ad ? 82 : 20 };
        BtnDone.Clicked = look switch
        {
            Look.Claim => Claim,
            Look.Ad => Skip,
            _ => lockImage.Refuse,
        };
        ImgBackGroundBtn.Sprite = Assets.Sprite(look switch
        {
            Look.Claim => "art/ui/button-lemon",
            Look.Ad => "art/ui/button-leaf",
            _ => "art/ui/button-fog",
        });
        ImgBackGround.Sprite = Assets.Sprite(look switch
        {
            Look.Done => "art/ui/card-done",
            Look.Locked => "art/ui/card",
            _ => "art/ui/card-today",
        });
        timeUnlock.Say("minutes_x", minutes);
        quality.Owner.ActiveSelf = step.quality > 0;
        quality.SetValue($"x{step.quality}");
        ImgIconReward.Owner.Rect!.SizeDelta = new Vector2(step.quality == 0 ? 138 : 108);
        ImgIconReward.Sprite = step.quality == 0 ? HeroCostume.PictureOf(skin?.nameSkinRewardTime ?? "skin_0")
            : Assets.Sprite(step.ticketOrHammer ? "art/ui/icon-ticket" : "art/ui/icon-hammer");
    }

    void Claim()
    {
        SoundManager.Instance.PlaySFX("Click");
        panel.Claim();
    }

    void Skip()
    {
        SoundManager.Instance.PlaySFX("Click");
        panel.Skip();
    }
}
