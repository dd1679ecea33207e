namespace master;

/// <summary>Which rules decide when a pack is shown.</summary>
public enum EShowPack { Normal }
