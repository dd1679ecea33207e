using System.Globalization;

namespace Hub;

/// <summary>A gift on the progress bar of an event.</summary>
public sealed class EventGift : Component
{
    public required Image plate, icon;
    public required Label amount, require;
    public required SceneObject done;
    public required Button button;
    public required Particles sparkles;

    DB_EventGift gift = null!;
    EventsUI panel = null!;

    public void Show(DB_EventGift gift, int progress, EventsUI panel)
    {
        this.gift = gift;
        this.panel = panel;
        var reward = gift.data[0];
        icon.Sprite = DB_SpriteResourceSO.Instance.GetIcon(reward.dataTypeResource);
        amount.SetValue($"x{reward.amount}");
        require.SetValue(string.Create(CultureInfo.InvariantCulture, $"{Math.Min(progress, gift.require)}/{gift.require}"));
        button.Clicked = OnClicked;
        ShowState();
    }

    void ShowState()
    {
        var isClaimed = panel.tracker.events.IsClaim(gift);
        var canClaim = panel.CanClaim(gift);
        var unclaimedPlate = canClaim ? "art/ui/slot-selected" : "art/ui/slot-normal";
        done.ActiveSelf = isClaimed;
        plate.Sprite = Assets.Sprite(isClaimed ? "art/ui/slot-used" : unclaimedPlate);
        Tweens.Kill(plate.Owner);
        plate.Owner.LocalScale = Vector2.One;
        if (canClaim) plate.Owner.ScaleTo(1.09f, 0.45f).PingPong().Unscaled();
    }

    void OnClicked()
    {
        if (!panel.CanClaim(gift))
        {
            icon.Owner.Refuse();
            return;
        }
        panel.Claim(gift);
        foreach (var reward in gift.data) HubRewards.Show(reward, icon.Owner);
        ShowState();
        SoundManager.Instance.PlaySFX("getGiftSound");
        sparkles.Emit(26, Vector2.Zero);
        done.LocalScale = new Vector2(2);
        done.ScaleTo(1, 0.35f).Ease(Ease.OutBack).Unscaled();
        icon.Owner.PunchScale(0.3f, 0.5f, 4).Unscaled();
    }
}
