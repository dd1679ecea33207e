namespace duzero.sdk;

/// <summary>Receives the loaded image, or null on failure.</summary>
public delegate void onLoadImageTexture(Sprite? texture);
