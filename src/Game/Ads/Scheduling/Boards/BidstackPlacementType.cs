namespace duzero.sdk;

/// <summary>Shapes of ads that <see cref="BidstackHelper"/> has placements for.</summary>
public enum BidstackPlacementType { P_300x250, P_300x50, P_V4x3, P_300x600, P_960x540 }
