public abstract partial class AbsMiniGame
{
    const int PraiseOrder = 90;

    /// <summary>Rewards a feat, such as a perfect hit, with a burst of stars.</summary>
    protected void Praise(Vector2 position)
    {
        PlayProgressSound("SFX_StarDone", 1);
        Burst(position, 1, static p =>
        {
            p.Sprites = [Assets.Sprite("art/ui/icon-star"), Assets.Sprite("art/ui/fx-sparkle")];
            (p.Burst, p.Life, p.StartSpeed, p.StartSize) = (14, (0.5f, 0.9f), (2, 4.5f), (0.18f, 0.38f));
            (p.Gravity, p.Spin, p.SizeOverLife) = (new Vector2(0, -7), (-240, 240), new Curve((0, 0.5f), (0.15f, 1), (1, 0.2f)));
        });
    }

    /// <summary>Emits a burst of falling particles with the given sprite.</summary>
    protected void Scatter(string sprite, Vector2 position, int count, float speed)
    {
        const float maxLife = 0.9f;
        Burst(position, maxLife, p =>
        {
            (p.Sprites, p.Burst, p.Life) = ([Assets.Sprite("art/puzzles/" + sprite)], count, (0.5f, maxLife));
            (p.StartSpeed, p.StartSize, p.Gravity, p.Spin) = ((speed / 2, speed), (0.14f, 0.26f), new Vector2(0, -9), (-300, 300));
        });
    }

    void Burst(Vector2 position, float seconds, Action<Particles> setUp)
    {
        var burst = SceneObject.Build("Burst", Owner, o =>
        {
            o.Position = position;
            o.Add<Particles>(p =>
            {
                (p.Duration, p.PlayOnEnable, p.SortingOrder) = (0, true, PraiseOrder);
                setUp(p);
            });
        });
        Tweening.Call(seconds, burst.Destroy, burst);
    }
}
