using Snarvel;

namespace Game.Tests;

public sealed class RewardFlightTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void The_popup_with_bonus_seconds_reports_when_it_has_closed_by_itself()
    {
        var popup = UiBuilding.NewCanvas("Canvas", 0).Ui("Bonus");
        var ended = 0;
        var number = popup.Ui("Number").Text("");
        var bonus = popup.Add(new VisualBonusTimeLevel { obj = number, txtBonusTime = number.Get<Label>() });
        bonus.SetBonusTime(30, () => ended++);
        host.Run(1.7f);
        Assert.Equal("+30", number.Get<Label>().Text);
        Assert.True(popup.ActiveSelf);
        Assert.Equal(0, ended);
        host.Run(0.3f);
        Assert.False(popup.ActiveSelf);
        Assert.Equal(1, ended);

        bonus.SetBonusTime(30, () => ended++);
        host.Run(0.5f);
        popup.ActiveSelf = false;
        host.Run(3);
        Assert.Equal(1, ended);
    }

    [Fact]
    public void A_flying_star_reports_its_arrival_at_its_target()
    {
        var canvas = UiBuilding.NewCanvas("Canvas", 0);
        var star = canvas.Ui("Star");
        var arrived = 0;
        var flight = canvas.Add(new VisualFlyStarBuiding
        {
            startPosition = canvas.Ui("From", -250),
            endPosition = canvas.Ui("To", 250),
            targetFly = canvas.Ui("Goal"),
            StarObject = star,
            controlPoint = canvas.Ui("Bow"),
            controlPoint1 = canvas.Ui("Bow2"),
            vfx_Scale = canvas.Ui("Swell").Add<Particles>(),
            vfx_Boom = canvas.Ui("Boom").Add<Particles>(),
            obj_Trail = star.Ui("Trail"),
            obj_Image = star.Ui("Image"),
        });
        Assert.Equal(51, flight.DrawPath(Vector2.Zero, Vector2.One).Length);

        flight.VisualFly(flight.endPosition, () => arrived++);
        host.Run(0.85f);
        Assert.Equal(0, arrived);
        Assert.True(star.ActiveSelf);
        host.Run(0.1f);
        Assert.Equal(1, arrived);
        Assert.False(star.ActiveSelf);
        Assert.Equal(250, star.Rect.AnchoredPosition.X);
    }
}
