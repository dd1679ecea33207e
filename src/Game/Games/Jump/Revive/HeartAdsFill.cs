namespace PimbrelJump;

/// <summary>Offers to go on after the first death, for a ticket or an ad, while its ring runs out.</summary>
public sealed class HeartAdsFill : Component;
