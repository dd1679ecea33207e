namespace duzero.sdk;

/// <summary>Hears a loaded picture, or null when there is none.</summary>
public delegate void onLoadImageTexture(Sprite? texture);
