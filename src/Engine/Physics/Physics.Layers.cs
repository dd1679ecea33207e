using nkast.Aether.Physics2D.Dynamics;

namespace Engine;

public static partial class Physics
{
    const int LayerCount = 32;

    static readonly uint[] meets = NewMeets();

    /// <summary>Incremented whenever <see cref="Meet"/> changes something.</summary>
    internal static int LayerRules { get; private set; }

    /// <summary>Sets whether colliders of two layers touch each other, triggers included; by default all do.</summary>
    public static void Meet(int layer, int other, bool meet)
    {
        if (DoMeet(layer, other) == meet) return;
        meets[layer] ^= 1u << other;
        if (layer != other) meets[other] ^= 1u << layer;
        LayerRules++;
    }

    public static bool DoMeet(int layer, int other) => (meets[layer] >> other & 1) != 0;

    internal static void PutOnLayer(Fixture fixture, int layer)
    {
        fixture.CollisionCategories = (Category)(1u << layer);
        fixture.CollidesWith = (Category)meets[layer];
    }

    static uint[] NewMeets()
    {
        var all = new uint[LayerCount];
        Array.Fill(all, uint.MaxValue);
        return all;
    }
}
