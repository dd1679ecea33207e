public abstract partial class AbsMiniGame
{
    const int PraiseOrder = 90;

    /// <summary>Stars fly up where the player hit the very middle.</summary>
    protected void Praise(Vector2 place)
    {
        PlayClimbing("SFX_StarDone", 1);
        var stars = SceneObject.Build("Praise", Owner, o =>
        {
            o.Position = place;
            o.Add<Particles>(p =>
            {
                p.Sprites = [Assets.Sprite("art/ui/icon-star"), Assets.Sprite("art/ui/fx-sparkle")];
                (p.Burst, p.Duration, p.Life, p.PlayOnEnable, p.SortingOrder) = (14, 0, (0.5f, 0.9f), true, PraiseOrder);
                (p.StartSpeed, p.StartSize, p.Gravity, p.Spin) = ((2, 4.5f), (0.18f, 0.38f), new Vector2(0, -7), (-240, 240));
                p.SizeOverLife = new Curve((0, 0.5f), (0.15f, 1), (1, 0.2f));
            });
        });
        Tweening.Call(1, stars.Destroy, stars);
    }

    /// <summary>Pieces of a picture burst from a place and fall.</summary>
    protected void Scatter(string picture, Vector2 place, int count, float speed = 3)
    {
        const float longest = 0.9f;
        var pieces = SceneObject.Build("Pieces", Owner, o =>
        {
            o.Position = place;
            o.Add<Particles>(p =>
            {
                (p.Sprites, p.Burst, p.Duration, p.Life) = ([Assets.Sprite("art/puzzles/" + picture)], count, 0, (0.5f, longest));
                (p.StartSpeed, p.StartSize, p.Gravity, p.Spin) = ((speed / 2, speed), (0.14f, 0.26f), new Vector2(0, -9), (-300, 300));
                (p.PlayOnEnable, p.SortingOrder) = (true, PraiseOrder);
            });
        });
        Tweening.Call(longest, pieces.Destroy, pieces);
    }
}
