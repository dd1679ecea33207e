using duzero.sdk;

/// <summary>The missions of the week. Stars that they have earned wait in a gift box, which a tap opens.</summary>
public class WeeklyMissionPopup : PopupUI
{
    public Button closeButton = null!;
    public GiftBox gift = null!;

    public override void Initialize(UIManager manager)
    {
        base.Initialize(manager);
        closeButton.Clicked += () =>
        {
            // What is in a gift that just opens would come up after the jar has gone on.
            if (gift is not { IsLive: true, giftBoxState: GiftBoxState.OPEN }) Leave();
        };
        gift.OnEndOpening += TakeGift;
        gift.Owner.ActiveSelf = WeeklyMissionStore.Gift > 0;
    }

    void TakeGift()
    {
        // Its dark ground goes while that of the stars comes, or the missions would flash up.
        var ground = gift.Owner.GetOrAdd<Group>();
        Tweening.Value(1, 0, 0.2f, alpha => ground.Alpha = alpha, gift).Unscaled().OnDone(() => gift.Owner.ActiveSelf = false);
        DataResource stars = new(new(RES_type.STAR), WeeklyMissionStore.Gift);
        Prefs.Together(() =>
        {
            HubRewards.Bank(stars);
            WeeklyMissionStore.Gift = 0;
        });
        uiManager.ShowPopup<PopupReceiveGift>().VisualShowGift(ETypeReceiveGiftt.popup, [stars]);
    }
}
