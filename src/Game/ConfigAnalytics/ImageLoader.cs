namespace duzero.sdk;

/// <summary>Hears a loaded picture, or null when there is none.</summary>
public delegate void onLoadImageTexture(Sprite? texture);

/// <summary>Pictures from the network. Nothing is fetched so far, so every request ends without one.</summary>
public static class ImageLoader
{
    public static void loadImageTexture(string url, int w = 100, int h = 100, onLoadImageTexture? cb = null) => cb?.Invoke(null);
}
