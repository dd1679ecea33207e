namespace Fazzle;

/// <summary>Dots run from a thing to where a tap would send it, so that nobody has to guess its line.</summary>
static class Aiming
{
    const float Width = 0.13f, SecondsForDot = 0.45f;

    /// <summary>Both ends are pixels up and right from the thing's middle.</summary>
    public static SceneObject Aim(this SceneObject thing, Vector2 from, Vector2 to, int order)
    {
        var aim = thing.Part("Aim");
        var dots = aim.Add<LineRenderer>(r =>
        {
            r.Points.AddRange([from / LevelBuilding.PixelsPerUnit, to / LevelBuilding.PixelsPerUnit]);
            (r.Sprite, r.Width, r.SortingOrder) = (Assets.Sprite("art/puzzles/frame/aim-dot"), Width, order);
        });
        var gap = Width * dots.Sprite!.Size.X / dots.Sprite.Size.Y;
        Tweening.Value(0, gap, SecondsForDot, at => dots.Offset = at, aim).Ease(Ease.Linear).Loops(-1);
        return aim;
    }
}
