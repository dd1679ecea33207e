using Games;

namespace Fishing;

/// <summary>Builds the blade with its trail of light, and the texts that pop up where it cuts.</summary>
static class FishingBlade
{
    const int PopupOrder = 6;

    public static Trail Add(SceneObject root)
    {
        var blade = root.At("Blade");
        var trail = blade.Add(new Trail
        {
            Sprite = Sea.Sprite("slash-trail"),
            Width = 0.42f,
            EndWidth = 0.1f,
            Seconds = GameManager.ShortTrail,
            SortingLayer = Sea.Blade,
        });
        blade.Add(new BladeController { sliceTrail = trail });

        var texts = root.Layer("Texts", PopupOrder);
        texts.Get<Canvas>().TakesPointers = false;
        texts.Add(new PointPoolController
        {
            pointPopup = static parent => SceneObject.Build("Points", parent, static o => o.Popup(66).Add<ScorePopup>()),
            textPopup = static parent =>
                SceneObject.Build("Text", parent, static o => o.Popup(92).Add(new TextPopup { startScale = Vector2.Zero })),
        });
        return trail;
    }

    static SceneObject Popup(this SceneObject o, float size)
    {
        o.MakeRect().SizeDelta = new Vector2(760, 130);
        return o.Text("", size, Color.White, outline: 12);
    }
}
