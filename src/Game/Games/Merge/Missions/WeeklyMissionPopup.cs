using duzero.sdk;
using Hub;

namespace Merge;

/// <summary>Shows the weekly missions. The stars that they earn wait in a gift box, which opens with a tap.</summary>
public sealed class WeeklyMissionPopup : PopupUI
{
    public required Button closeButton;
    public required GiftBox gift;

    public override void Initialize(UIManager manager)
    {
        base.Initialize(manager);
        closeButton.Clicked += () =>
        {
            // The popup stays open while the gift is opening, as the gift's reward would appear after the game has resumed.
            if (gift is not { IsLive: true, giftBoxState: GiftBoxState.OPEN }) HideAnimated();
        };
        gift.OnEndOpening += ClaimGift;
        gift.Owner.ActiveSelf = WeeklyMissionStore.GiftStars > 0;
    }

    void ClaimGift()
    {
        // Fade out the gift's backdrop while that of the reward fades in, or the missions would flash up between them.
        var group = gift.Owner.GetOrAdd<Group>();
        Tweening.Value(1, 0, 0.2f, alpha => group.Alpha = alpha, gift).Unscaled().OnDone(() => gift.Owner.ActiveSelf = false);
        DataResource stars = new(new(RES_type.STAR), WeeklyMissionStore.GiftStars);
        Prefs.Atomically(() =>
        {
            HubRewards.Bank(stars);
            WeeklyMissionStore.GiftStars = 0;
        });
        uiManager.ShowPopup<PopupReceiveGift>().VisualShowGift(ETypeReceiveGiftt.popup, [stars]);
    }
}
