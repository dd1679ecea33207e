namespace duzero.sdk;

/// <summary>Orientation of the image in a native ad.</summary>
public enum MyAdNativeOrient { Vertical, Horizontal }
