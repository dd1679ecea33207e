/*
 * Keeps a symmetric table in which bit b of collisionMasks[a] tells whether layers a and b touch;
 * SetLayer copies it into the solver's fixtures, while other searches ask LayersCollide.
 */
using nkast.Aether.Physics2D.Dynamics;

namespace Engine;

public static partial class Physics
{
    const int LayerCount = 32;

    static readonly uint[] collisionMasks = NewCollisionMasks();

    /// <summary>Incremented whenever <see cref="SetLayersCollide"/> changes something.</summary>
    internal static int LayerRulesVersion { get; private set; }

    /// <summary>Sets whether colliders of two layers touch each other, triggers included; by default all do.</summary>
    public static void SetLayersCollide(int layer, int other, bool collide)
    {
        if (LayersCollide(layer, other) == collide) return;
        // Flipping the bit is right only because the check above has shown that it differs from
        // the wanted value.
        collisionMasks[layer] ^= 1u << other;
        // For a layer paired with itself, a second flip would undo the first.
        if (layer != other) collisionMasks[other] ^= 1u << layer;
        LayerRulesVersion++;
    }

    public static bool LayersCollide(int layer, int other) => (collisionMasks[layer] >> other & 1) != 0;

    internal static void SetLayer(Fixture fixture, int layer)
    {
        // The category is a single bit: layer 3 gives 8.
        fixture.CollisionCategories = (Category)(1u << layer);
        fixture.CollidesWith = (Category)collisionMasks[layer];
    }

    static uint[] NewCollisionMasks()
    {
        var all = new uint[LayerCount];
        Array.Fill(all, uint.MaxValue);
        return all;
    }
}
