using Games;
using Merge;

namespace MergeBoard;

/// <summary>Layout of the chain from wall to wall, with its lock in the centre.</summary>
static class ChainLayout
{
    const int LinkCount = 7;
    const float HalfWidth = 2.8f, Sag = 0.3f, Thickness = 0.3f;

    public static void Build(SceneObject o)
    {
        var links = new Body[LinkCount];
        for (var i = 0; i < LinkCount; i++) links[i] = Link(o, PointAt(i / (float)LinkCount), PointAt((i + 1f) / LinkCount));
        var sway = o.Add(new ChainSway { links = links });
        foreach (var link in links) link.Owner.Add(new Chain { sway = sway });

        var padlock = links[LinkCount / 2].Owner.At("Lock", 0, -0.12f);
        padlock.AddSprite("lock", Depth.Chain, 2);
        // The fruit is centred on the body of the lock, which is below the centre of the picture.
        var icon = padlock.At("Fruit", 0, -22 / JarWorld.PixelsPerUnit).AddSprite("lock", Depth.Chain, 3);
        o.Add(new ChainMission { id = ObjectIds.Chain, isStatic = true, Lock = padlock, chainIcon = icon, chainChild = links });
    }

    /// <summary>Returns the point of the hanging chain at a fraction of its width.</summary>
    static Vector2 PointAt(float t) => new((2 * t - 1) * HalfWidth, -Sag * 4 * t * (1 - t));

    static Body Link(SceneObject chain, Vector2 from, Vector2 to)
    {
        var center = (from + to) / 2;
        var length = Vector2.Distance(from, to);
        var link = chain.At("Link", center.X, center.Y);
        link.Layer = JarWorld.ObjectLayer;
        link.LocalRotation = Angles.Of(to - from);
        var body = link.Add(new Body { Kind = BodyKind.Kinematic });
        // The collider is longer than the link, so that no gap opens where the chain bends.
        link.Add(new BoxCollider { Size = new Vector2(length + 0.16f, Thickness), Friction = 0.5f });
        link.AddSprite("chain-link", Depth.Chain, 1);
        link.At("Side", length / 2).AddSprite("chain-link-side", Depth.Chain).Owner.LocalScale = new Vector2(1.1f);
        return body;
    }
}
