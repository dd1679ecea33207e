using Games;

namespace Fishing;

/// <summary>Builds everything that swims, drifts or is thrown.</summary>
static class FishingItems
{
    const float SeaHalfWidth = 3.6f, SightRadius = 2.2f;

    /// <summary>Builds an item of a kind. Below its root are the visual, and one object with the collider and all behaviour.</summary>
    public static ItemMovingController Create(ItemKind kind, SceneObject parent, Vector2 position)
    {
        var item = SceneObject.Build(kind.Picture, parent, root =>
        {
            root.LocalPosition = position;
            var visual = AddVisual(root, kind);
            if (kind.IsAlive && position.X > 0) visual.LocalScale = new Vector2(-1, 1);
            var body = AddCollider(root, kind);
            AddSlicing(body, visual, kind);
            AddMoving(body, visual, kind);
        });
        return item.Get(kind.Name).Get<ItemMovingController>();
    }

    /// <summary>Builds the big fish that comes out of the gift.</summary>
    public static SceneObject CreateBigFish(SceneObject parent) => SceneObject.Build(FishingTable.BigFish.Picture, parent, static root =>
    {
        var kind = FishingTable.BigFish;
        var visual = root.At("Visual");
        visual.AddFigure(kind.Picture, Sea.Items, "Idle");
        var body = AddCollider(root, kind);
        var slicing = AddSlicing(body, visual, kind);
        slicing.hitFX = body.At("Hits").Burst(Sea.Blade, 5, 1.6f, "slash-spark", "juice-drop-pink").With(static p =>
        {
            p.StartSpeed = (2, 5);
            p.Life = (0.25f, 0.5f);
            p.Gravity = new Vector2(0, -6);
            p.MaxCount = 80;
        });
    });

    static SceneObject AddVisual(SceneObject root, ItemKind kind)
    {
        var visual = root.At("Visual");
        if (kind.IsAlive)
        {
            visual.AddFigure(kind.Picture, Sea.Items, "swim");
            return visual;
        }
        visual.AddSprite(kind.Picture, Sea.Items);
        visual.LocalRotation = -8;
        visual.RotateTo(8, 1.6f).PingPong();
        return visual;
    }

    static SceneObject AddCollider(SceneObject root, ItemKind kind)
    {
        var body = root.At(kind.Name);
        body.Tag = kind.Tag;
        body.Add(new PolygonCollider { Corners = Ellipse(kind.Width, kind.Height), IsTrigger = true });
        return body;
    }

    static SlashItemController AddSlicing(SceneObject body, SceneObject visual, ItemKind kind)
    {
        // The gift itself is never cut, as the big fish takes its place.
        var canBeCut = kind.Tag != Tags.Gift || kind == FishingTable.BigFish;
        return body.Add(new SlashItemController
        {
            whole = visual,
            sliced = canBeCut ? AddPieces(body, kind) : null,
            inside = canBeCut ? Sea.Sprite(kind.Picture + "-inside") : null,
            slashedFx = (parent, position, direction) => CutEffects.Show(parent, position, direction, kind.Juice),
            fishtype = kind.Tag == Tags.Gift ? FishType.Special : FishType.Normal,
            fishCol = body.Get<Collider>(),
        });
    }

    /// <summary>Adds the sprite that a cut divides; hidden until then.</summary>
    static SceneObject AddPieces(SceneObject body, ItemKind kind)
    {
        var pieces = body.At("Pieces");
        pieces.ActiveSelf = false;
        pieces.AddSprite(kind.Picture, Sea.Pieces);
        pieces.Add(new Sliceable { CutColor = Palette.Plum, CutWidth = 8 / Sea.PixelsPerUnit });
        return pieces;
    }

    static void AddMoving(SceneObject body, SceneObject visual, ItemKind kind)
    {
        var maxX = SeaHalfWidth - kind.Width / 2 / Sea.PixelsPerUnit;
        body.Add(new ItemMovingController
        {
            visual = visual,
            fishCol = body.Get<Collider>(),
            massFish = kind.Mass,
            point = kind.Points,
            speed = kind.Speed,
            stopTime = kind.Rest,
            radius = (kind.Width + kind.Height) / 4 / Sea.PixelsPerUnit,
            bottomArea = new Vector2(-maxX, kind.Depth.Bottom),
            topArea = new Vector2(maxX, kind.Depth.Top),
            canFlip = kind.IsAlive,
            canLook = kind.Schooling > 0,
            detectionRadius = SightRadius,
            coheisionBias = 0.35f * kind.Schooling,
            aligmentBias = 0.6f * kind.Schooling,
            seperationBias = 1.6f * kind.Schooling,
        });
    }

    /// <summary>Returns eight corners of an ellipse that covers a sprite except for its fins.</summary>
    static Vector2[] Ellipse(float width, float height)
    {
        var radii = 0.47f * new Vector2(width, height) / Sea.PixelsPerUnit;
        return [.. Enumerable.Range(0, 8).Select(i => radii * Angles.Direction(45 * i))];
    }
}
