namespace duzero.sdk;

/// <summary>Hears a picture of the screen as PNG.</summary>
public delegate void TakeScreenShootCallback(byte[] picture);
