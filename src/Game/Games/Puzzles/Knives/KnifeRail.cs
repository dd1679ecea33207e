namespace Fazzle;

/// <summary>Level settings of a sliding knife: the ends of its path as heights in pixels, and its speed in units a second.</summary>
sealed class KnifeRail
{
    const int Rail = -2, Blade = 7;
    const float RailX = 1010, KnifeX = 880, Overhang = 60, RailWidth = 48;

    public float from, to;
    public float speed = 1;

    /// <summary>Builds the rail at the right edge, and the knife that slides between its ends.</summary>
    public SideKnife Build(SceneObject root, string folder)
    {
        var rail = root.Place("Rail", RailX, (from + to) / 2).AddSprite(folder + "/rail", Rail);
        rail.Get<SpriteRenderer>().Size =
            new Vector2(RailWidth, MathF.Abs(to - from) + 2 * Overhang) / LevelBuilding.PixelsPerUnit;
        return root.Place("Knife", KnifeX, from).AddSprite(folder + "/knife", Blade, 0.92f).Add(new SideKnife
        {
            pointA = root.Place("Knife from", KnifeX, from),
            pointB = root.Place("Knife to", KnifeX, to),
            speed = speed,
        });
    }
}
