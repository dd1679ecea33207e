namespace PimbrelMain;

/// <summary>Layout of the overlay between the hub and a game.</summary>
static class LoadingScreen
{
    // Above the hub, below questions of the service layer.
    const int Order = 200;

    public static Loading Build()
    {
        Loading loading = null!;
        UiBuilding.NewCanvas("LoadingCanvas", Order, canvas =>
        {
            var cover = canvas.UiFill("Loading");
            cover.UiFill("Ground").Picture("art/hero/splash-scene", takesPointers: true);
            cover.UiAt("Hero", 256, 700, 560, 585).Figure("art/hero/hero", "happy");
            cover.UiAt("Logo", 260, 60, 560, 525).Picture("art/ui/logo-mark")
                .Ui("Title", 0, -156, 370, 74).Text("Pimbrel", 60, Color.White, outline: 8);
            var bar = cover.UiAt("Bar", 140, 1380, 800, 60).Picture("art/ui/bar-frame");
            var fill = bar.UiFill("Fill", 9).Picture("art/ui/bar-fill-lemon").Get<Image>()!;
            fill.Fill = FillWay.LeftToRight;
            var percent = bar.Ui("Percent", 0, -66, 200, 60).Text("0%", 44, Color.White, outline: 8);
            var thumb = bar.Ui("Thumb", 0, 8, 120, 93).Picture("art/hero/hero-face");
            cover.ActiveSelf = false;
            loading = cover.Add<Loading>(l => (l.imgFill, l.txtFill, l.anim) = (fill, percent.Get<Label>()!, thumb));
        });
        return loading;
    }
}
