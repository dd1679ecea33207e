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
            Templates.Register($"Merge/Fruit{(int)type + 1}",
                fruit => Build(fruit, MergeBalance.Current.Fruits.GetItemObject<FruitItemObjectSO>((int)type + 1, ItemType.Fruit)!));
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

        var path = $"art/merge/fruit-size{kind.itemID}";
        var jelly = root.At("Jelly");
        var picture = jelly.At("Picture");
        var bodyRenderer = picture.AddSprite($"fruit-size{kind.itemID}#body", Depth.Fruits);
        var faceObject = picture.At("Face");
        var faceRenderer = faceObject.AddSprite($"fruit-size{kind.itemID}#face", Depth.Fruits);
        var bubbles = root.At("Bubbles");
        bubbles.ActiveSelf = false;

        root.Add<Fruit>(f =>
        {
            f.fruitType = kind.fruitType;
            f.fruitItem = kind;
            f.spriteRenderer = bodyRenderer;
            f.waterMass = mass * feel.massInWater;
            f.jelly = jelly.Add(new Jelly { picture = picture, radius = kind.scale });
            f.face = faceObject.Add(new FruitFace
            {
                spriteRenderer = faceRenderer,
                radius = kind.scale,
                calm = faceRenderer.Sprite!,
                happy = Assets.Sprite(path + "-faces#happy"),
                startled = Assets.Sprite(path + "-faces#startled"),
                blink = Assets.Sprite(path + "-faces#blink"),
            });
            f.highlightObj = root.At("Highlight");
            f.highlightObj.LocalScale = new Vector2((kind.scale * JarWorld.PixelsPerUnit + 10) / 110);
            f.highlightObj.AddSprite("fruit-highlight", Depth.Juice);
            f.bubbleTrail = bubbles.AddBubbleTrail(kind.scale);
        });
    }
}
