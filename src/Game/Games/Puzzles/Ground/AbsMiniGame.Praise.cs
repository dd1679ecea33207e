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
            p.Burst = 14;
            p.Life = (0.5f, 0.9f);
            p.StartSpeed = (2, 4.5f);
            p.StartSize = (0.18f, 0.38f);
            p.Gravity = new Vector2(0, -7);
            p.Spin = (-240, 240);
            p.SizeOverLife = new Curve((0, 0.5f), (0.15f, 1), (1, 0.2f));
        });
    }

    /// <summary>Emits a burst of falling particles with the given sprite.</summary>
    protected void Scatter(string sprite, Vector2 position, int count, float speed)
    {
        const float maxLife = 0.9f;
        Burst(position, maxLife, p =>
        {
            p.Sprites = [Assets.Sprite("art/puzzles/" + sprite)];
            p.Burst = count;
            p.Life = (0.5f, maxLife);
            p.StartSpeed = (speed / 2, speed);
            p.StartSize = (0.14f, 0.26f);
            p.Gravity = new Vector2(0, -9);
            p.Spin = (-300, 300);
        });
    }

    void Burst(Vector2 position, float seconds, Action<Particles> setUp)
    {
        var burst = SceneObject.Build("Burst", Owner, o =>
        {
            o.Position = position;
            o.Add<Particles>(p =>
            {
                p.Duration = 0;
                p.PlayOnEnable = true;
                p.SortingOrder = PraiseOrder;
                setUp(p);
            });
        });
        Tweening.Call(seconds, burst.Destroy, burst);
    }
}
