using Games;

namespace Fishing;

/// <summary>Builds everything that swims, drifts or is thrown.</summary>
static class FishingItems
{
    const float SeaHalfWidth = 3.6f, SightRadius = 2.2f;

    /// <summary>Builds an item of a kind. Below its root are the visual, and one object with the collider and all behaviour.</summary>
    public static ItemMovingController Create(ItemKind kind, SceneObject parent, Vector2 position)
    {
        ItemMovingController item = null!;
        SceneObject.Build(kind.Picture, parent, root =>
        {
            root.LocalPosition = position;
            item = Build(root, kind, isFacingLeft: kind.IsAlive && position.X > 0);
        });
        return item;
    }

    /// <summary>Builds the big fish that comes out of the gift.</summary>
    public static SceneObject CreateBigFish(SceneObject parent) => SceneObject.Build(FishingTable.BigFish.Picture, parent, static root =>
    {
        var kind = FishingTable.BigFish;
        var visual = root.At("Visual");
        visual.AddFigure(kind.Picture, Sea.Items, "Idle");
        var body = AddCollider(root, kind);
        body.Add<SlashItemController>(s =>
        {
            SetUpSlicing(s, body, visual, kind);
            s.fishtype = FishType.Special;
            s.hitFX = body.At("Hits").Burst(Sea.Blade, 5, 1.6f, "slash-spark", "juice-drop-pink").With(static p =>
            {
                p.StartSpeed = (2, 5);
                p.Life = (0.25f, 0.5f);
                p.Gravity = new Vector2(0, -6);
                p.MaxCount = 80;
            });
        });
    });

    static ItemMovingController Build(SceneObject root, ItemKind kind, bool isFacingLeft)
    {
        var visual = root.At("Visual");
        if (kind.IsAlive)
        {
            visual.AddFigure(kind.Picture, Sea.Items, "swim");
        }
        else
        {
            visual.AddSprite(kind.Picture, Sea.Items);
            visual.LocalRotation = -8;
            visual.RotateTo(8, 1.6f).PingPong();
        }
        if (isFacingLeft) visual.LocalScale = new Vector2(-1, 1);

        var body = AddCollider(root, kind);
        body.Add<SlashItemController>(s =>
        {
            SetUpSlicing(s, body, visual, kind);
            if (kind.Tag == Tags.Gift) s.fishtype = FishType.Special;
        });
        return body.Add<ItemMovingController>(m =>
        {
            m.visual = visual;
            m.fishCol = body.Get<Collider>();
            m.massFish = kind.Mass;
            m.point = kind.Points;
            m.speed = kind.Speed;
            m.stopTime = kind.Rest;
            m.radius = (kind.Width + kind.Height) / 4 / Sea.PixelsPerUnit;
            var maxX = SeaHalfWidth - kind.Width / 2 / Sea.PixelsPerUnit;
            m.bottomArea = new Vector2(-maxX, kind.Depth.Bottom);
            m.topArea = new Vector2(maxX, kind.Depth.Top);
            m.canFlip = kind.IsAlive;
            m.canLook = kind.Schooling > 0;
            m.detectionRadius = SightRadius;
            m.coheisionBias = 0.35f * kind.Schooling;
            m.aligmentBias = 0.6f * kind.Schooling;
            m.seperationBias = 1.6f * kind.Schooling;
        });
    }

    static SceneObject AddCollider(SceneObject root, ItemKind kind)
    {
        var body = root.At(kind.Name);
        body.Tag = kind.Tag;
        body.Add(new PolygonCollider { Corners = Ellipse(kind.Width, kind.Height), IsTrigger = true });
        return body;
    }

    static void SetUpSlicing(SlashItemController slash, SceneObject body, SceneObject visual, ItemKind kind)
    {
        slash.whole = visual;
        slash.fishCol = body.Get<Collider>();
        slash.slashedFx = (parent, position, direction) => CutEffects.Show(parent, position, direction, kind.Juice);
        if (kind.Tag == Tags.Gift && kind != FishingTable.BigFish) return;
        slash.inside = Sea.Sprite(kind.Picture + "-inside");
        slash.sliced = body.At("Pieces");
        slash.sliced.ActiveSelf = false;
        slash.sliced.AddSprite(kind.Picture, Sea.Pieces);
        slash.sliced.Add(new Sliceable { CutColor = Palette.Plum, CutWidth = 8 / Sea.PixelsPerUnit });
    }

    /// <summary>Returns eight corners of an ellipse that covers a sprite except for its fins.</summary>
    static Vector2[] Ellipse(float width, float height) => [.. Enumerable.Range(0, 8).Select(i =>
        new Vector2(MathF.Cos(i * MathF.PI / 4) * width, MathF.Sin(i * MathF.PI / 4) * height) * (0.47f / Sea.PixelsPerUnit))];
}
