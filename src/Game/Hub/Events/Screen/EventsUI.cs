using PimbrelMain;

namespace Hub;

/// <summary>The events tab: the player's progress in each event, and the gifts for it.</summary>
public sealed class EventsUI : BaseUI
{
    public required EventProgressTracker tracker;
    public required SceneObject list;
    public required EventCard template;

    /// <summary>Shown while there are no events.</summary>
    public required SceneObject noEvents;

    /// <summary>Mark on the tab's button, shown while a gift can be claimed.</summary>
    public required SceneObject notice;

    /// <summary>Updates the events and recreates their cards.</summary>
    public void Refresh()
    {
        tracker.RefreshEvents();
        foreach (var card in list.Children) card.Destroy();
        foreach (var dbEvent in tracker.PlayableEvents)
        {
            var card = template.Owner.Clone(list).Get<EventCard>();
            card.Show(dbEvent, this);
            card.Owner.ActiveSelf = true;
        }
        noEvents.ActiveSelf = !tracker.PlayableEvents.Any();
        ShowNotice();
    }

    public void ShowNotice() => notice.ActiveSelf = tracker.PlayableEvents.Any(e => e.gifts![0].data.Any(CanClaim));

    public bool CanClaim(DB_EventGift gift) => tracker.events.IsDone(gift) && !tracker.events.IsClaim(gift);

    public void Claim(DB_EventGift gift)
    {
        Prefs.Atomically(() =>
        {
            HubRewards.Bank(gift.data);
            tracker.events.SetGiftState(gift, stateGift: true, isSetAmountUsed: false, 0, isAdd: false);
        });
        foreach (var card in list.Children) card.Get<EventCard>().ShowGiftsLeft();
        ShowNotice();
    }

    public void Play(DB_Event dbEvent) => MinigamesUI.GoTo(EventProgressTracker.GameOf(dbEvent));

    protected override void OnEnable() => Refresh();
}
