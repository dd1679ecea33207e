using Games;

namespace MergeBoard;

/// <summary>Particle effects for everything that bursts in the jar.</summary>
static class BurstLayout
{
    public const string Juice = "juice", Bomb = "bomb", Wood = "wood", Tin = "tin", Ice = "ice", Rock = "rock", Glass = "glass",
        Chain = "chain", Bubbles = "bubbles";

    static readonly Curve grow = new((0, 0.35f), (0.5f, 0.95f), (1, 1)), shrink = new((0, 0.7f), (0.15f, 1), (0.6f, 0.9f), (1, 0));
    static readonly Curve fade = new((0, 1), (0.4f, 0.8f), (1, 0)), lateFade = new((0, 1), (0.75f, 1), (1, 0));

    public static Bursts Add(SceneObject root)
    {
        var o = root.At("Bursts");
        return o.Add(new Bursts
        {
            Kinds = new()
            {
                [Juice] =
                [
                    o.Flat("burst-splat", Depth.Splats, size: 2.3f, life: 0.55f, alpha: 0.5f),
                    o.Flat("burst-glow", Depth.Juice, size: 1.9f, life: 0.16f, alpha: 0.75f),
                    o.Flat("burst-ring", Depth.Juice, size: 2.6f, life: 0.3f, alpha: 0.9f),
                    o.Flying(9, size: (0.13f, 0.3f), speed: (4.5f, 8.5f), life: (0.35f, 0.65f), isTinted: true,
                        "burst-drop", "burst-blob", "burst-blob"),
                    o.Flying(4, size: (0.14f, 0.24f), speed: (3.5f, 6.5f), life: (0.3f, 0.55f), isTinted: false,
                        "burst-sparkle", "burst-star"),
                    o.Flying(2, size: (0.14f, 0.2f), speed: (1.5f, 3), life: (0.5f, 0.8f), isTinted: false, "burst-leaf"),
                ],
                [Bomb] =
                [
                    o.Flat("burst-glow", Depth.Flash, size: 3.6f, life: 0.22f, alpha: 1),
                    o.Flat("burst-ring", Depth.Juice, size: 4.2f, life: 0.4f, alpha: 1),
                    o.Flat("burst-splat", Depth.Splats, size: 3.2f, life: 0.8f, alpha: 0.7f),
                    o.Flying(18, size: (0.2f, 0.42f), speed: (3.5f, 8), life: (0.4f, 0.8f), isTinted: true, "burst-drop", "burst-blob"),
                    o.Flying(9, size: (0.5f, 0.9f), speed: (1, 3), life: (0.5f, 0.9f), isTinted: false, "burst-puff"),
                    o.Flying(8, size: (0.2f, 0.36f), speed: (3, 6), life: (0.4f, 0.7f), isTinted: false, "burst-star"),
                ],
                [Wood] = [o.Shards(8, "break-wood-1", "break-wood-2", "break-wood-3"), o.Puff(5)],
                [Tin] = [o.Shards(6, "break-tin-1", "break-tin-2"), o.Puff(3)],
                [Ice] =
                [
                    o.Shards(10, "break-ice-1", "break-ice-2", "break-ice-3"),
                    o.Flying(5, size: (0.14f, 0.26f), speed: (1, 2.5f), life: (0.3f, 0.6f), isTinted: false, "burst-sparkle"),
                ],
                [Rock] = [o.Shards(7, "break-rock-1", "break-rock-2"), o.Puff(5)],
                [Glass] =
                [
                    o.Shards(7, "break-glass-1", "break-glass-2"),
                    o.Flying(6, size: (0.16f, 0.3f), speed: (1, 2.5f), life: (0.3f, 0.7f), isTinted: false, "burst-sparkle", "burst-star"),
                ],
                [Chain] = [o.Shards(4, "break-chain-1", "break-chain-2")],
                [Bubbles] =
                [
                    o.Flying(12, size: (0.08f, 0.2f), speed: (0.4f, 1.4f), life: (0.6f, 1.4f), isTinted: false, "water-bubble").Rising(),
                ],
            },
        });
    }

    /// <summary>Adds bubbles that trail an object through the water.</summary>
    public static Particles AddBubbleTrail(this SceneObject o, float radius) => o.Add(new Particles
    {
        Sprites = [Assets.Sprite("art/merge/water-bubble")],
        SortingLayer = Depth.Juice,
        Rate = 1.2f,
        Loop = true,
        PlayOnEnable = true,
        StayBehind = true,
        MaxCount = 6,
        Area = new Vector2(radius),
        StartSize = (0.06f, 0.13f),
        StartSpeed = (0.5f, 0.9f),
        Life = (0.6f, 1.2f),
        Spread = 30,
    });

    static Bursts.Part Shards(this SceneObject o, int count, params string[] sprites) =>
        o.Flying(count, size: (0.17f, 0.3f), speed: (3, 7), life: (0.5f, 0.9f), isTinted: false, sprites);

    static Bursts.Part Puff(this SceneObject o, int count)
    {
        var puff = o.Flying(count, size: (0.3f, 0.5f), speed: (0.5f, 1.4f), life: (0.3f, 0.55f), isTinted: false, "burst-puff");
        puff.Emitter.Gravity = Vector2.Zero;
        puff.Emitter.Drag = 3;
        puff.Emitter.SizeOverLife = grow;
        puff.Emitter.AlphaOverLife = fade;
        return puff;
    }

    /// <summary>Creates particles that fly apart and fall.</summary>
    static Bursts.Part Flying(this SceneObject o, int count, (float, float) size, (float, float) speed, (float, float) life,
        bool isTinted, params string[] sprites)
    {
        var emitter = o.At(sprites[0]).Add(new Particles
        {
            Sprites = [.. sprites.Select(static name => Assets.Sprite("art/merge/" + name))],
            SortingLayer = Depth.Juice,
            StartSize = size,
            StartSpeed = speed,
            Life = life,
            MaxCount = 8 * count,
            Gravity = new Vector2(0, -13),
            Drag = 2.6f,
            Spin = (-320, 320),
            StartAngle = (0, 360),
            SizeOverLife = shrink,
            AlphaOverLife = lateFade,
        });
        return new Bursts.Part(emitter, count, isTinted);
    }

    /// <summary>Creates a tinted sprite that grows and fades in place.</summary>
    static Bursts.Part Flat(this SceneObject o, string sprite, int depth, float size, float life, float alpha)
    {
        var emitter = o.At(sprite).Add(new Particles
        {
            Sprites = [Assets.Sprite("art/merge/" + sprite)],
            SortingLayer = depth,
            StartSize = (size, size),
            StartSpeed = (0, 0),
            Life = (life, life),
            MaxCount = 12,
            StartAngle = (0, 360),
            SizeOverLife = grow,
            AlphaOverLife = fade,
            Tint = Color.White.WithAlpha(alpha),
        });
        return new Bursts.Part(emitter, Count: 1, IsTinted: true);
    }

    static Bursts.Part Rising(this Bursts.Part part)
    {
        part.Emitter.Gravity = new Vector2(0, 2.5f);
        part.Emitter.Spin = (0, 0);
        part.Emitter.Drag = 1;
        return part;
    }
}
