using Pimbrel;

namespace Hub;

/// <summary>Layout of the daily gift. The popup's object is hidden until the home tab opens it.</summary>
public static class DailyLayout
{
    const float Width = 760;

    static readonly Vector2 cardSize = new(240, 290), lastCardSize = new(760, 260);

    public static UIDaily Build(SceneObject popups, Action close)
    {
        var window = popups.HubPopup("Daily", "daily_title", 920, 1350, close);
        var days = window.Ui("Days", 0, 45, Width, 880);
        var cards = new List<UIDaily.DailyClaim>();
        for (var i = 0; i < 6; i++)
        {
            cards.Add(Card(days, i, new Vector2((i % 3 - 1) * 260, 295 - i / 3 * 310), cardSize, "day-card",
                new(0, 110, 34), new(0, -97, 44), new Vector2(0, -5)));
        }
        cards.Add(Card(days, 6, new Vector2(0, -310), lastCardSize, "day-card-7", new(-254, 30, 48), new(-254, -38, 56),
            new Vector2(180, -4)));

        var claim = window.TextButton("Claim", -215, -515, 310, 140, "leaf", "claim");
        claim.GuideMarker("vt5");
        var claimDouble = window.TextButton("ClaimX2", 175, -515, 430, 140, "lemon", "claim_double", "icon-video");
        var tomorrow = window.Ui("Tomorrow", 0, -515, 740, 100).TextByKey("daily_tomorrow", 48);

        return window.Parent!.Add(new UIDaily
        {
            claimButton = claim.Get<Button>(),
            claimButtonX2 = claimDouble.Get<Button>(),
            tomorrow = tomorrow,
            dailyClaims = cards,
            dataDaily = HubBalance.Current.daily,
        });
    }

    static UIDaily.DailyClaim Card(SceneObject days, int index, Vector2 position, Vector2 size, string art, TextLayout day,
        TextLayout tickets, Vector2 mark)
    {
        var row = days.Ui($"Day{index + 1}", position.X, position.Y, size.X, size.Y).Picture("art/hub/daily/" + art);
        var today = row.UiFill("Today").Picture($"art/hub/daily/{art}-today");
        var claimed = row.UiFill("Claimed").Picture($"art/hub/daily/{art}-claimed");
        return new()
        {
            image2 = row.Get<Image>(),
            outline = today,
            reward = claimed,
            mark = claimed.Ui("Mark", mark.X, mark.Y, 110, 110).Picture("art/hub/daily/day-mark"),
            day = row.Ui("Name", day.X, day.Y, 210, day.Size * 1.4f).Text("", day.Size, Palette.Cream, outline: 6).Get<Label>(),
            ticket = row.Ui("Tickets", tickets.X, tickets.Y, 210, tickets.Size * 1.4f)
            .Text("", tickets.Size, index < 6 ? null : Palette.Cream, outline: index < 6 ? 0 : 8).Get<Label>(),
            fx = row,
        };
    }

    /// <summary>Position and size of a text on a card.</summary>
    readonly record struct TextLayout(float X, float Y, float Size);
}
