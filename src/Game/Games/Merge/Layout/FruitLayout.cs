using Games;
using Merge;

namespace MergeBoard;

/// <summary>Layout of the eleven fruits.</summary>
static class FruitLayout
{
    public static void Register()
    {
        foreach (var type in Enum.GetValues<FruitType>())
        {
            var id = (int)type + 1;
            Templates.Register($"Merge/Fruit{id}",
                root => Build(root, MergeBalance.Current.Fruits.GetItemObject<FruitItemObjectSO>(id, ItemType.Fruit)!));
        }
    }

    static void Build(SceneObject root, FruitItemObjectSO kind)
    {
        var feel = MergeBalance.Current.feel;
        var mass = MathF.Max(feel.smallestMass, MathF.PI * kind.scale * kind.scale * feel.density);
        root.Tag = JarWorld.FruitTag;
        var body = root.Add(new Body
        {
            Mass = mass,
            GravityScale = feel.gravity,
            Drag = feel.drag,
            SpinDrag = feel.spinDrag,
            Kind = BodyKind.Kinematic,
        });
        root.Add(new CircleCollider { Radius = kind.scale, Friction = feel.friction, Bounce = feel.bounce });
        root.Add<FruitCollisionHandle>();
        root.Add(new FallingObject { rigidbody2D = body });

        var jelly = root.At("Jelly");
        var picture = jelly.At("Picture");
        var renderer = picture.AddSprite($"fruit-size{kind.itemID}#body", Depth.Fruits);
        var face = Face(picture, kind);
        var bubbles = root.At("Bubbles");
        bubbles.ActiveSelf = false;

        root.Add(new Fruit
        {
            fruitType = kind.fruitType,
            fruitItem = kind,
            rb2d = body,
            waterMass = mass * feel.massInWater,
            spriteRenderer = renderer,
            jelly = jelly.Add(new Jelly { picture = picture, radius = kind.scale }),
            face = face,
            highlightObj = Highlight(root, kind.scale),
            bubbleTrail = bubbles.AddBubbleTrail(kind.scale),
        });
    }

    static FruitFace Face(SceneObject picture, FruitItemObjectSO kind)
    {
        var faces = $"art/merge/fruit-size{kind.itemID}-faces";
        var face = picture.At("Face");
        var renderer = face.AddSprite($"fruit-size{kind.itemID}#face", Depth.Fruits);
        return face.Add(new FruitFace
        {
            spriteRenderer = renderer,
            radius = kind.scale,
            calm = renderer.Sprite!,
            happy = Assets.Sprite(faces + "#happy"),
            startled = Assets.Sprite(faces + "#startled"),
            blink = Assets.Sprite(faces + "#blink"),
        });
    }

    /// <summary>Creates the ring around a fruit that a booster can pick.</summary>
    static SceneObject Highlight(SceneObject root, float radius)
    {
        var highlight = root.At("Highlight");
        highlight.LocalScale = new Vector2((radius * JarWorld.PixelsPerUnit + 10) / 110);
        highlight.AddSprite("fruit-highlight", Depth.Juice);
        return highlight;
    }
}
