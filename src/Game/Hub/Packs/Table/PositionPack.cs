namespace master;

/// <summary>Where a pack's button is placed.</summary>
public enum PositionPack { LEFT, RIGHT, UNLOCK_IN_UPDATE }
