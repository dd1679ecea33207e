namespace MergeBoard;

/// <summary>The chain from wall to wall with its lock in the middle.</summary>
static class ChainLayout
{
    const int Links = 7;
    const float Reach = 2.8f, Sag = 0.3f, Thickness = 0.3f;

    public static void Build(SceneObject o)
    {
        var sway = o.Add<ChainSway>();
        sway.links = [.. Enumerable.Range(0, Links).Select(i => Link(o, Hanging(i / (float)Links), Hanging((i + 1f) / Links), sway))];
        var padlock = sway.links[Links / 2].Owner.At("Lock", 0, -0.12f);
        padlock.Drawn("lock", Depth.Chain, 2);
        var icon = padlock.At("Fruit", 0, (121 - 143) / Placing.PixelsPerUnit).Drawn("lock", Depth.Chain, 3);
        o.Add<ChainMission>(c => (c.id, c.staysPut, c.Lock, c.chainIcon, c.chainChild) = (ObjectIds.Chain, true, padlock, icon, sway.links));
    }

    /// <summary>Returns the point of the hanging chain at a given share of its width.</summary>
    static Vector2 Hanging(float share) => new((2 * share - 1) * Reach, -Sag * 4 * share * (1 - share));

    static Body Link(SceneObject chain, Vector2 from, Vector2 to, ChainSway sway)
    {
        var (middle, length) = ((from + to) / 2, Vector2.Distance(from, to));
        var link = chain.At("Link", middle.X, middle.Y);
        link.Layer = Placing.ObjectLayer;
        link.LocalRotation = Angles.Of(to - from);
        var body = link.Add<Body>(static b => b.Kind = BodyKind.Kinematic);
        // Longer than the link, so that no gap opens where the chain bends.
        link.Add<BoxCollider>(c => (c.Size, c.Friction) = (new Vector2(length + 0.16f, Thickness), 0.5f));
        link.Add<Chain>(c => c.sway = sway);
        link.Drawn("chain-link", Depth.Chain, 1);
        link.At("Side", length / 2).Drawn("chain-link-side", Depth.Chain).Owner.LocalScale = new Vector2(1.1f);
        return body;
    }
}
