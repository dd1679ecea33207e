using Games;

namespace PimbrelJump;

/// <summary>Builds the hero with its effects, and the rocket and pelican that carry it.</summary>
static class JumpHero
{
    const float Scale = 0.4f, StartY = -2.3f, PelicanScale = 0.8f;

    /// <summary>Pivot of the hero's figure, between the feet, as a fraction of the figure's size.</summary>
    static readonly Vector2 feet = new(222 / 440f, 6 / 460f);

    static readonly string[] stars = ["art/jump/fx-star-1", "art/jump/fx-star-2", "art/jump/fx-star-3", "art/jump/fx-glint"];
    static readonly string[] puffs = ["art/jump/fx-puff-1", "art/jump/fx-puff-2", "art/jump/fx-puff-3"];
    static readonly string[] confetti = [.. Enumerable.Range(1, 6).Select(static i => $"art/ui/fx-confetti-{i}")];

    public static void Add(SceneObject root, GameManager game)
    {
        var hero = root.At("Hero", 0, StartY);
        hero.Layer = game.PimbrelMain_LayerIndex;
        game.pimbrelInitPosition = hero.LocalPosition;
        var body = hero.Add(new Body { Kind = BodyKind.Kinematic });
        hero.Add(new BoxCollider { Size = PimbrelMain.Size });

        var soles = hero.At("Soles", 0, -PimbrelMain.Size.Y / 2);
        var figure = soles.At("Figure").Add(new RigRenderer
        {
            Figure = "art/hero/hero",
            SortingLayer = World.Hero,
            PixelsPerUnit = World.PixelsPerUnit / Scale,
            Pivot = feet,
        });
        figure.Play("idle", loop: true);
        game.PimbrelSkin = figure;
        var animator = soles.Add(new HeroAnimator { figure = soles });

        var rocket = hero.At("Rocket", 0, -62 / World.PixelsPerUnit);
        rocket.AddFigure("rocket", World.BehindHero, "fly");
        rocket.At("Front").AddSprite("rocket-front", World.Front);
        var pelican = hero.At("Pelican");
        pelican.AddFigure("pelican", World.Front, "fly-empty", PelicanScale);
        rocket.ActiveSelf = pelican.ActiveSelf = false;

        hero.Add<PimbrelMain>(h =>
        {
            h.skeletonAnimation = figure;
            h.animator = animator;
            h.rb = body;
            h.rocket = rocket;
            h.pelican = pelican;
            h.startPosPelican = hero.At("PelicanStart", -4.5f, 3);
            h.targetPosPelican = hero.At("PelicanTarget", 0.35f, 1.3f);
            h.endPosPelican = hero.At("PelicanEnd", 4.5f, 4);
            AddEffects(hero, h);
            h.contacts = hero.Add(new SliceContacts { hero = h, floor = game.floorCarpet.Get<PimbrelCarpet>() });
        });
        var trail = hero.At("Trail", 0, -1.05f).AddSprite("fx-trail", World.BehindHero, 0, 0.5f).Get<SpriteRenderer>();
        trail.Tint = Color.Clear;
        hero.Add(new HopTrail { hero = hero.Get<PimbrelMain>(), light = trail });
        hero.Add(new ShieldBubble { bubble = hero.At("Shield", 0, 4 / World.PixelsPerUnit).AddSprite("shield", World.Front) });
    }

    static void AddEffects(SceneObject hero, PimbrelMain h)
    {
        var soles = -PimbrelMain.Size.Y / 2;
        h.landing_fx_perfect = hero.At("PerfectLanding", 0, soles).With(fx =>
        {
            fx.At("Ring").Burst(World.Puffs, 1, 1.2f, "art/jump/fx-ring-perfect").With(p =>
            {
                p.StartSpeed = (0, 0);
                p.Life = (0.35f, 0.35f);
                p.StayBehind = true;
                p.SizeOverLife = new Curve((0, 0.42f), (1, 1));
                p.AlphaOverLife = new Curve((0, 1), (0.4f, 1), (1, 0));
            });
            fx.At("Stars", 0, 0.2f).FlyingBurst(World.Front, 9, (1.8f, 3.4f), 0.75f, stars);
        }).Add<Effect>();
        h.landing_fx = hero.At("Landing", 0, soles).With(fx => fx.Burst(World.Puffs, 6, 0.8f, puffs).With(p =>
        {
            p.StartSpeed = (0.8f, 1.8f);
            p.Life = (0.35f, 0.55f);
            p.StayBehind = true;
            p.Direction = 90;
            p.Spread = 170;
            p.Drag = 4;
            p.Area = new Vector2(0.8f, 0);
            p.SizeOverLife = new Curve((0, 0.5f), (1, 1.2f));
        })).Add<Effect>();
        h.takeOff = hero.At("TakeOff", 0, soles).With(fx => fx.Burst(World.Puffs, 3, 0.5f, puffs).With(p =>
        {
            p.StartSpeed = (0.5f, 1.1f);
            p.Life = (0.25f, 0.4f);
            p.StayBehind = true;
            p.Direction = 90;
            p.Spread = 180;
            p.Drag = 4;
            p.Area = new Vector2(0.5f, 0);
            p.SizeOverLife = new Curve((0, 0.5f), (1, 1.2f));
        })).Add<Effect>();
        h.hitLeft = hero.At("HitLeft", -0.3f).With(fx => fx.FlyingBurst(World.Front, 12, (2, 4.5f), 0.9f, stars)).Add<Effect>();
        h.hitRight = hero.At("HitRight", 0.3f).With(fx => fx.FlyingBurst(World.Front, 12, (2, 4.5f), 0.9f, stars)).Add<Effect>();
        h.combo = hero.At("Combo", 0, soles).With(fx => fx.Add(new Particles
        {
            Sprites = [.. stars.Select(Assets.Sprite)],
            SortingLayer = World.BehindHero,
            Rate = 26,
            Loop = true,
            StayBehind = true,
            Area = new Vector2(0.4f, 0.2f),
            StartSpeed = (0.1f, 0.5f),
            StartSize = (0.1f, 0.24f),
            Life = (0.35f, 0.6f),
            Spin = (-180, 180),
            SizeOverLife = new Curve((0, 1), (1, 0.2f)),
        })).Add<Effect>();
        h.comboFly = hero.At("ComboFly", 0, soles)
            .With(fx => fx.Burst(World.BehindHero, 1, 0.5f, "art/jump/fx-trail").With(p => p.StartSpeed = (0, 0))).Add<Effect>();
        h.changeSkinPimbrel = hero.At("NewCostume").With(fx => fx.FlyingBurst(World.Front, 16, (2, 4), 0.9f, stars)).Add<Effect>();
        h.FxHightScore = hero.At("HighScore").With(fx => fx.FlyingBurst(World.Front, 24, (3, 6), 1, confetti)).Add<Effect>();
        h.FxHightScore1 = hero.At("HighScoreStars").With(fx => fx.FlyingBurst(World.Front, 16, (2.5f, 5), 1, stars)).Add<Effect>();
        h.FxHightScoreBackGround = hero.At("HighScoreRain", 0, 4)
            .With(fx => fx.FlyingBurst(World.Glow, 40, (0.5f, 2), 1, confetti).With(p => p.Area = new Vector2(5.6f, 2))).Add<Effect>();
    }

    /// <summary>Adds a burst of particles that fly apart and fall.</summary>
    static Particles FlyingBurst(this SceneObject o, int layer, int count, (float, float) speed, float scale, string[] sprites) =>
        o.Burst(layer, count, scale, sprites).With(p =>
        {
            p.StartSpeed = speed;
            p.Life = (0.5f, 0.9f);
            p.StayBehind = true;
            p.Gravity = new Vector2(0, -7);
            p.Spin = (-240, 240);
            p.StartSize = (0.6f * p.StartSize.Max, p.StartSize.Max);
            p.SizeOverLife = new Curve((0, 0.6f), (0.15f, 1), (0.6f, 1), (1, 0.3f));
        });
}
