namespace duzero.sdk;

/// <summary>Shape of the picture that advertises a game.</summary>
public enum MyAdNativeOrient { Vertical, Horizontal }
