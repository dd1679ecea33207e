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
}
