namespace Fishing;

/// <summary>Builds the blade with its trail of light, and the texts that pop up where it cuts.</summary>
static class FishingBlade
{
    const int PopupOrder = 6;

    public static Trail Add(SceneObject root)
    {
        var blade = root.At("Blade");
        var trail = blade.Add<Trail>(t =>
            (t.Sprite, t.Width, t.EndWidth, t.Seconds, t.SortingLayer) = (Sea.Sprite("slash-trail"), 0.42f, 0.1f, GameManager.ShortTrail, Sea.Blade));
        blade.Add<BladeController>(b => b.sliceTrail = trail);

        var texts = root.Layer("Texts", PopupOrder);
        texts.Get<Canvas>()!.TakesPointers = false;
        texts.Add<PointPoolController>(static p =>
        {
            p.pointPopup = static parent => SceneObject.Build("Points", parent, static o => o.Popup(66).Add<ScorePopup>());
            p.textPopup = static parent => SceneObject.Build("Text", parent, static o => o.Popup(92).Add<TextPopup>(static t => t.startScale = Vector2.Zero));
        });
        return trail;
    }

    static SceneObject Popup(this SceneObject o, float size)
    {
        o.MakeRect().SizeDelta = new Vector2(760, 130);
        return o.Text("", size, Color.White, outline: 12);
    }
}
