using Pimbrel;

namespace Hub;

/// <summary>Layout of the popup with a finished chapter's gift.</summary>
static class GiftLayout
{
    public static ClaimGift Build(SceneObject popups, SceneObject giftIcon)
    {
        var popup = popups.UiFill("ChapterGift");
        popup.ActiveSelf = false;
        var overlay = popup.UiFill("Overlay");
        overlay.Add<Image>();
        var rays = popup.Rays(0, 300, 1000);
        var title = popup.Ui("Title", 0, 690, 900, 110).TextByKey("chapter_gift", 76, Color.White, outline: 12);
        var box = popup.Ui("Box", 0, -200, 620, 620).Figure("art/ui/gift", "Idle_5");
        var ticket = popup.Ui("Ticket", 0, -160, 260, 260).Picture("art/ui/icon-ticket");
        var count = ticket.Ui("Count", 105, -78, 200, 90).Text("", 76, Color.White, outline: 12);
        var claim = popup.TextButton("Claim", 0, -640, 440, 156, "leaf", "claim");
        return popup.Add(new ClaimGift
        {
            backGround = overlay.Get<Image>(),
            giftTransform = box,
            skeletonGraphic = box.Get<RigRenderer>(),
            ticketR = ticket,
            rays = rays,
            title = title.Get<Label>(),
            textGift = count.Get<Label>(),
            claimButton = claim.Get<Button>(),
            giftObj = giftIcon,
            giftTicket = [.. HubBalance.Current.chapters.Select(static c => c.giftTickets)],
        });
    }
}
