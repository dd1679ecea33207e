namespace master;

/// <summary>How a save file is written: plain or encrypted JSON.</summary>
public enum TypeSave { None, Encryption }
