namespace Fazzle;

/// <summary>Level settings of a sliding knife.</summary>
sealed class KnifeRail
{
    const int Rail = -2, Blade = 7;
    const float RailX = 1010, KnifeX = 880, Overhang = 60, RailWidth = 48;

    /// <summary>Height at which the knife starts, in layout pixels.</summary>
    public float from;

    /// <summary>Height at which the knife turns back, in layout pixels.</summary>
    public float to;

    /// <summary>Units a second.</summary>
    public float speed = 1;

    /// <summary>Builds the rail at the right edge, and the knife that slides between its ends.</summary>
    public SideKnife Build(SceneObject root, string folder)
    {
        var rail = root.Place("Rail", RailX, (from + to) / 2).AddSprite(folder + "/rail", Rail);
        rail.Get<SpriteRenderer>().Size = new Vector2(RailWidth, MathF.Abs(to - from) + 2 * Overhang) / LevelBuilding.PixelsPerUnit;
        var knife = root.Place("Knife", KnifeX, from).AddSprite(folder + "/knife", Blade, 0.92f);
        return knife.Add(new SideKnife
        {
            pointA = root.Place("Knife from", KnifeX, from),
            pointB = root.Place("Knife to", KnifeX, to),
            speed = speed,
        });
    }
}
