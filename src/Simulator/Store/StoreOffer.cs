using Platform;

namespace Simulator;

/// <summary>A product in the simulated store.</summary>
/// <param name="Name">What the game calls it.</param>
/// <param name="Days">Of a subscription's period.</param>
sealed record StoreOffer(string Name, StoreProduct Product, int Days)
{
    /// <summary>For people: "tickets_bag" is "Tickets bag".</summary>
    public string Title => char.ToUpperInvariant(Name[0]) + Name[1..].Replace('_', ' ');
}
