namespace duzero.sdk;

/// <summary>Formats of ad boards.</summary>
public enum AdCanvasSize { Size6x5, Size32x5, Size4x3Video, Size6x5Video, Size300x600, Size320x480, Size960x540, Size970x250 }
