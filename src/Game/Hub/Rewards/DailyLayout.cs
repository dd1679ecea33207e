using Pimbrel;

namespace Hub;

/// <summary>Layout of the daily gift. The popup's object is hidden until the home tab opens it.</summary>
public static class DailyLayout
{
    const float Width = 760;

    static readonly CardLayout smallCard = new("day-card", new(240, 290),
        Day: new(0, 110, 34, Outline: 6), Tickets: new(0, -97, 44), Mark: new(0, -5));

    static readonly CardLayout lastCard = new("day-card-7", new(Width, 260),
        Day: new(-254, 30, 48, Outline: 6), Tickets: new(-254, -38, 56, Outline: 8), Mark: new(180, -4));

    public static UIDaily Build(SceneObject popups, Action close)
    {
        var window = popups.HubPopup("Daily", "daily_title", 920, 1350, close);
        var days = window.Ui("Days", 0, 45, Width, 880);
        var cards = new List<UIDaily.DailyClaim>();
        for (var i = 0; i < 6; i++)
        {
            var (row, column) = Math.DivRem(i, 3);
            cards.Add(Card(days, i + 1, (column - 1) * 260, 295 - row * 310, smallCard));
        }
        cards.Add(Card(days, 7, 0, -310, lastCard));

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

    static UIDaily.DailyClaim Card(SceneObject days, int number, float x, float y, CardLayout layout)
    {
        var card = days.Ui($"Day{number}", x, y, layout.Size.X, layout.Size.Y).Picture("art/hub/daily/" + layout.Art);
        var today = card.UiFill("Today").Picture($"art/hub/daily/{layout.Art}-today");
        var claimed = card.UiFill("Claimed").Picture($"art/hub/daily/{layout.Art}-claimed");
        return new()
        {
            image2 = card.Get<Image>(),
            outline = today,
            reward = claimed,
            mark = claimed.Ui("Mark", layout.Mark.X, layout.Mark.Y, 110, 110).Picture("art/hub/daily/day-mark"),
            day = Text(card, "Name", layout.Day),
            ticket = Text(card, "Tickets", layout.Tickets),
            fx = card,
        };
    }

    static Label Text(SceneObject card, string name, TextLayout layout) =>
        card.Ui(name, layout.X, layout.Y, 210, layout.Size * 1.4f)
            .Text("", layout.Size, layout.Outline > 0 ? Palette.Cream : null, layout.Outline).Get<Label>();

    /// <summary>The image of a card, its size, and the positions of what is on it.</summary>
    sealed record CardLayout(string Art, Vector2 Size, TextLayout Day, TextLayout Tickets, Vector2 Mark);

    /// <summary>Position and size of a text on a card. Outlined texts are bright.</summary>
    readonly record struct TextLayout(float X, float Y, float Size, float Outline = 0);
}
