using Platform;

namespace Simulator;

/// <summary>A product in the simulated store.</summary>
/// <param name="Name">The game's name for the product.</param>
/// <param name="Title">The text key of the product's title, or the title itself.</param>
/// <param name="Days">Length of a subscription's period.</param>
sealed record StoreOffer(string Name, string Title, StoreProduct Product, int Days);
