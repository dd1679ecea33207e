namespace MergeBoard;

/// <summary>The chain from wall to wall with its lock in the middle.</summary>
static class ChainLayout
{
    const int Links = 7;
    const float Reach = 2.7f, Sag = 0.28f, Thickness = 0.3f, LinkScale = 1;

    public static void Build(SceneObject o)
    {
        var bodies = new List<Body>();
        for (var i = 0; i < Links; i++)
        {
            var (from, to) = (Hanging(i / (float)Links), Hanging((i + 1f) / Links));
            bodies.Add(Link(o, from, to));
        }
        var padlock = o.At("Lock", 0, -Sag);
        padlock.Drawn("lock", Depth.Chain, 2);
        var icon = padlock.At("Fruit", 0, (121 - 143) / Placing.PixelsPerUnit).Drawn("lock", Depth.Chain, 3);
        o.Add<ChainMission>(c => (c.id, c.staysPut, c.Lock, c.chainIcon, c.chainChild) = (8, true, padlock, icon, [.. bodies]));
    }

    /// <summary>Where the chain hangs at a share of the way across.</summary>
    static Vector2 Hanging(float share) => new((2 * share - 1) * Reach, -Sag * 4 * share * (1 - share));

    static Body Link(SceneObject chain, Vector2 from, Vector2 to)
    {
        var middle = (from + to) / 2;
        var link = chain.At("Link", middle.X, middle.Y);
        link.Layer = Placing.ObjectLayer;
        link.LocalRotation = MathF.Atan2(to.Y - from.Y, to.X - from.X) * (180 / MathF.PI);
        var body = link.Solid(0.3f, staysPut: true);
        link.Add<BoxCollider>(c => c.Size = new Vector2(Vector2.Distance(from, to) + 0.06f, Thickness));
        link.Add<Chain>();
        link.Drawn("chain-link", Depth.Chain, 1);
        var side = link.At("Side", Vector2.Distance(from, to) / 2);
        side.LocalScale = new Vector2(1.1f);
        side.Drawn("chain-link-side", Depth.Chain);
        return body;
    }
}
