using duzero.sdk;

namespace Ads;

/// <summary>Builds the frame of a native ad for any screen: a game's image, name, description and a button.</summary>
public static class NativeFrame
{
    /// <summary>Adds a frame of 640 × 460, which is visible only while there is something to show.</summary>
    public static SceneObject NativeAd(this SceneObject parent, float x, float y, E_PlacementNative placement)
    {
        var container = parent.Ui("NativeAd", x, y, 640, 460);
        var frame = container.UiFill("Frame").Picture("art/ui/panel-cream", takesPointers: true);
        var window = frame.Ui("Window", 0, 72, 592, 272);
        window.Add(new Mask { CornerRadius = 28 });
        var picture = window.UiFill("Picture").Add(new Image { TakesPointers = false });
        var icon = frame.Ui("Icon", -240, -136, 104, 104).Add(new Image { TakesPointers = false });
        var headline = frame.Ui("Headline", -32, -112, 292, 48).Text("", 38, Palette.Plum, align: Align.Left);
        var body = frame.Ui("Body", -32, -164, 292, 44).Text("", 26, Palette.Plum.WithAlpha(0.75f), align: Align.Left, bold: false);
        var action = frame.Ui("Action", 220, -136, 168, 92).Picture("art/ui/button-leaf");
        var actionText = action.Ui("Text", 0, 5, 140, 52).Text("", 30, Color.White, outline: 5);

        Fill(container, placement, frame.Add(new AdsNativeObject
        {
            contentImg = picture,
            iconImg = icon,
            headlineTxt = headline.Get<Label>(),
            bodyTxt = body.Get<Label>(),
            callActionTxt = actionText.Get<Label>(),
            btntGame = frame.Add(new Button()),
        }));
        return container;
    }

    /// <summary>Adds a flat frame of 640 × 100 near the top, for screens with little room.</summary>
    public static SceneObject NativeStrip(this SceneObject parent, float y, E_PlacementNative placement)
    {
        var container = parent.Ui("NativeAd", 0, y, 640, 100, anchor: new Vector2(0.5f, 1));
        var frame = container.UiFill("Frame").Picture("art/ui/panel-cream", takesPointers: true);
        var window = frame.Ui("Window", -220, 0, 166, 76);
        window.Add(new Mask { CornerRadius = 18 });
        var picture = window.UiFill("Picture").Add(new Image { TakesPointers = false });
        var headline = frame.Ui("Headline", 14, 16, 272, 42).Text("", 32, Palette.Plum, align: Align.Left);
        var body = frame.Ui("Body", 14, -20, 272, 34).Text("", 23, Palette.Plum.WithAlpha(0.75f), align: Align.Left, bold: false);
        var action = frame.Ui("Action", 230, 0, 140, 72).Picture("art/ui/button-leaf");
        var actionText = action.Ui("Text", 0, 4, 116, 42).Text("", 25, Color.White, outline: 5);

        Fill(container, placement, frame.Add(new AdsNativeObject
        {
            contentImg = picture,
            headlineTxt = headline.Get<Label>(),
            bodyTxt = body.Get<Label>(),
            callActionTxt = actionText.Get<Label>(),
            btntGame = frame.Add(new Button()),
        }));
        return container;
    }

    static void Fill(SceneObject container, E_PlacementNative placement, AdsNativeObject view)
    {
        view.btntGame.Clicked += view.onclickGamePromo;
        container.Add(new AdsNativeWrapper
        {
            placement = placement,
            adNativeObject = view,
            // Players who have paid to remove ads shouldn't see promotions either.
            stillShowWhenRmAd = false,
        });
    }
}
