using Games;

namespace PimbrelJump;

/// <summary>Builds the hero with its effects, and the rocket and pelican that carry it.</summary>
static class JumpHero
{
    const float Scale = 0.4f, StartY = -2.3f, PelicanScale = 0.8f;

    /// <summary>Y of the hero's feet, relative to its centre.</summary>
    static readonly float solesY = -PimbrelMain.Size.Y / 2;

    /// <summary>Pivot of the hero's figure, between the feet, as a fraction of the figure's size.</summary>
    static readonly Vector2 feet = new(222 / 440f, 6 / 460f);

    static readonly string[] stars = ["art/jump/fx-star-1", "art/jump/fx-star-2", "art/jump/fx-star-3", "art/jump/fx-glint"];
    static readonly string[] puffs = ["art/jump/fx-puff-1", "art/jump/fx-puff-2", "art/jump/fx-puff-3"];
    static readonly string[] confetti = [.. Enumerable.Range(1, 6).Select(static i => $"art/ui/fx-confetti-{i}")];

    public static PimbrelMain Add(SceneObject root, PimbrelCarpet plate)
    {
        var hero = root.At("Hero", 0, StartY);
        hero.Layer = GameManager.PimbrelMain_LayerIndex;
        var body = hero.Add(new Body { Kind = BodyKind.Kinematic });
        hero.Add(new BoxCollider { Size = PimbrelMain.Size });

        var soles = hero.At("Soles", 0, solesY);
        var figure = soles.At("Figure").Add(new RigRenderer
        {
            Figure = "art/hero/hero",
            SortingLayer = World.Hero,
            PixelsPerUnit = World.PixelsPerUnit / Scale,
            Pivot = feet,
        });
        figure.Play("idle", loop: true);

        var rocket = hero.At("Rocket", 0, -62 / World.PixelsPerUnit);
        rocket.AddFigure("rocket", World.BehindHero, "fly");
        rocket.At("Front").AddSprite("rocket-front", World.Front);
        var pelican = hero.At("Pelican");
        pelican.AddFigure("pelican", World.Front, "fly-empty", PelicanScale);
        pelican.ActiveSelf = false;
        rocket.ActiveSelf = false;

        var main = hero.Add(new PimbrelMain
        {
            skeletonAnimation = figure,
            animator = soles.Add(new HeroAnimator { figure = soles }),
            rb = body,
            contacts = hero.Add(new SliceContacts { floor = plate }),
            rocket = rocket,
            pelican = pelican,
            startPosPelican = hero.At("PelicanStart", -4.5f, 3),
            targetPosPelican = hero.At("PelicanTarget", 0.35f, 1.3f),
            endPosPelican = hero.At("PelicanEnd", 4.5f, 4),
            landing_fx_perfect = AddPerfectLanding(hero),
            landing_fx = AddPuffs(hero, "Landing", 6, 0.8f, speed: (0.8f, 1.8f), life: (0.35f, 0.55f), spread: 170, width: 0.8f),
            takeOff = AddPuffs(hero, "TakeOff", 3, 0.5f, speed: (0.5f, 1.1f), life: (0.25f, 0.4f), spread: 180, width: 0.5f),
            hitLeft = AddFlyingBurst(hero.At("HitLeft", -0.3f), 12, (2, 4.5f), 0.9f, stars),
            hitRight = AddFlyingBurst(hero.At("HitRight", 0.3f), 12, (2, 4.5f), 0.9f, stars),
            combo = AddCombo(hero),
            comboFly = AddComboFly(hero),
            changeSkinPimbrel = AddFlyingBurst(hero.At("NewCostume"), 16, (2, 4), 0.9f, stars),
            FxHightScore = AddFlyingBurst(hero.At("HighScore"), 24, (3, 6), 1, confetti),
            FxHightScore1 = AddFlyingBurst(hero.At("HighScoreStars"), 16, (2.5f, 5), 1, stars),
            FxHightScoreBackGround = AddHighScoreRain(hero),
        });

        var trail = hero.At("Trail", 0, -1.05f).AddSprite("fx-trail", World.BehindHero, 0, 0.5f).Get<SpriteRenderer>();
        trail.Tint = Color.Clear;
        hero.Add(new HopTrail { hero = main, light = trail });
        hero.Add(new ShieldBubble { bubble = hero.At("Shield", 0, 4 / World.PixelsPerUnit).AddSprite("shield", World.Front) });
        return main;
    }

    static Effect AddPerfectLanding(SceneObject hero)
    {
        var fx = hero.At("PerfectLanding", 0, solesY);
        fx.At("Ring").Burst(World.Puffs, 1, 1.2f, "art/jump/fx-ring-perfect").With(p =>
        {
            p.StartSpeed = (0, 0);
            p.Life = (0.35f, 0.35f);
            p.StayBehind = true;
            p.SizeOverLife = new Curve((0, 0.42f), (1, 1));
            p.AlphaOverLife = new Curve((0, 1), (0.4f, 1), (1, 0));
        });
        fx.At("Stars", 0, 0.2f).FlyingBurst(World.Front, 9, (1.8f, 3.4f), 0.75f, stars);
        return fx.Add<Effect>();
    }

    /// <summary>Adds puffs of flour that rise at the hero's feet.</summary>
    static Effect AddPuffs(SceneObject hero, string name, int count, float scale, (float, float) speed, (float, float) life, float spread,
        float width)
    {
        var fx = hero.At(name, 0, solesY);
        fx.Burst(World.Puffs, count, scale, puffs).With(p =>
        {
            p.StartSpeed = speed;
            p.Life = life;
            p.StayBehind = true;
            p.Direction = 90;
            p.Spread = spread;
            p.Drag = 4;
            p.Area = new Vector2(width, 0);
            p.SizeOverLife = new Curve((0, 0.5f), (1, 1.2f));
        });
        return fx.Add<Effect>();
    }

    /// <summary>Adds the stars that trail behind the hero during a long streak.</summary>
    static Effect AddCombo(SceneObject hero)
    {
        var fx = hero.At("Combo", 0, solesY);
        fx.Add(new Particles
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
        });
        return fx.Add<Effect>();
    }

    static Effect AddComboFly(SceneObject hero)
    {
        var fx = hero.At("ComboFly", 0, solesY);
        fx.Burst(World.BehindHero, 1, 0.5f, "art/jump/fx-trail").StartSpeed = (0, 0);
        return fx.Add<Effect>();
    }

    static Effect AddHighScoreRain(SceneObject hero)
    {
        var fx = hero.At("HighScoreRain", 0, 4);
        fx.FlyingBurst(World.Glow, 40, (0.5f, 2), 1, confetti).Area = new Vector2(5.6f, 2);
        return fx.Add<Effect>();
    }

    static Effect AddFlyingBurst(SceneObject fx, int count, (float, float) speed, float scale, string[] sprites)
    {
        fx.FlyingBurst(World.Front, count, speed, scale, sprites);
        return fx.Add<Effect>();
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
