namespace master;

/// <summary>Where a pack's button stands.</summary>
public enum PositionPack { LEFT, RIGHT, UNLOCK_IN_UPDATE }
