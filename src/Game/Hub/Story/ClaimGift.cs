namespace Pimbrel;

/// <summary>The gift for a finished chapter.</summary>
public sealed partial class ClaimGift : Component;
