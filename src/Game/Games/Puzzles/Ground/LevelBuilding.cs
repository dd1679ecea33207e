namespace Fazzle;

/// <summary>Short words for the layouts of levels. Places are pixels of the 1080 × 1920 picture from its upper left corner.</summary>
static class LevelBuilding
{
    public const float PixelsPerUnit = 192;
    const int BackgroundOrder = -100;

    public static Vector2 AtPixel(float x, float y) => new((x - 540) / PixelsPerUnit, (960 - y) / PixelsPerUnit);
    public static Vector2 AtPixel(Vector2 place) => AtPixel(place.X, place.Y);

    public static SceneObject Place(this SceneObject parent, string name, float x, float y) => new(name, parent) { Position = AtPixel(x, y) };
    public static SceneObject Place(this SceneObject parent, string name, Vector2 place) => parent.Place(name, place.X, place.Y);

    /// <summary>A child at its parent's own place, or some pixels up and right from it.</summary>
    public static SceneObject Part(this SceneObject parent, string name, float right = 0, float up = 0) =>
        new(name, parent) { LocalPosition = new Vector2(right, up) / PixelsPerUnit };

    /// <summary>Shows a picture of the puzzles ("matching-game/lift"); of two the one with the higher order lies on top.</summary>
    public static SceneObject Drawn(this SceneObject o, string picture, int order = 0, float scale = 1)
    {
        o.Add<SpriteRenderer>(r => (r.Sprite, r.SortingOrder, r.PixelsPerUnit) = (Assets.Sprite("art/puzzles/" + picture), order, PixelsPerUnit / scale));
        return o;
    }

    /// <summary>Shows a figure of the puzzles about its middle.</summary>
    public static RigRenderer Rigged(this SceneObject o, string figure, int order = 0, string animation = "", float scale = 1)
    {
        var rig = o.Add<RigRenderer>(r => (r.Figure, r.SortingOrder, r.PixelsPerUnit, r.Pivot) = ("art/puzzles/" + figure, order, PixelsPerUnit / scale, new Vector2(0.5f)));
        if (animation != "") rig.Play(animation, loop: true);
        return rig;
    }

    /// <summary>A text about the object's place.</summary>
    public static Label Written(this SceneObject o, float size, int order, string text = "") =>
        o.Add<Label>(l => (l.Text, l.Style, l.Tint, l.SortingOrder, l.PixelsPerUnit) = (text, new TextStyle { Size = size }, Palette.Plum, order, PixelsPerUnit));

    public static void Background(this SceneObject level, string picture) => level.Place("Background", 540, 960).Drawn(picture, BackgroundOrder);
}
