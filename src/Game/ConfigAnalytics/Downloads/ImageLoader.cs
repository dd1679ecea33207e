using System.Collections;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using Myapi;

namespace duzero.sdk;

/// <summary>Downloads images one at a time and caches them on the device.</summary>
public sealed partial class ImageLoader : SceneSingleton<ImageLoader>
{
    /// <summary>File systems allow 255 bytes; this leaves room for the suffix of a temporary file.</summary>
    const int MaxNameLength = 200;

    readonly Queue<Object4Imageloadder> listLoad = [];

    public bool isloading { get; private set; }

    /// <summary>Loads an image from the cache or the network. The callback receives null on failure. The size is ignored.</summary>
    public static void loadImageTexture(string url, int w = 100, int h = 100, onLoadImageTexture? cb = null)
    {
        if (Instance is { } loader) loader.Load(new(url, cb));
        else cb?.Invoke(null);
    }

    /// <summary>Loads a player's profile picture from the social network.</summary>
    public static void loadImageFB(string fbId, Action<Sprite?>? s, int w = 160, int h = 160)
    {
        var url = FormattableString.Invariant($"{AppConfig.urlFanpage}{Uri.EscapeDataString(fbId)}/picture?width={w}&height={h}");
        loadImageTexture(url, w, h, sprite => s?.Invoke(sprite));
    }

    /// <summary>Loads an image from the cache by its file name there.</summary>
    public static void loadTexttureFromCache(string name, int w, int h, Action<Sprite?>? cbLoad)
    {
        if (cbLoad != null) MainThread.Post(Read(name, cbLoad));
    }

    public static void saveTextturetocache(Sprite? texture, string name)
    {
        if (texture != null) Save(texture, DownLoadUtil.CacheName(name), "mysdk: ImageLoader-saveTextturetocache err=");
    }

    /// <summary>Saves an image to the data folder, for <see cref="LoadSprite"/>.</summary>
    public static void SaveTexture(Sprite? texture, string name)
    {
        if (texture != null) Save(texture, name + ".png", "mysdk: ImageLoader-SaveTexture err=");
    }

    public static void LoadSprite(string name, int width, int height, Action<Sprite>? action)
    {
        if (DataFolder.Read(name + ".png") is { } file && Sprite.FromFile(name, file) is { } sprite) action?.Invoke(sprite);
    }

    void Load(Object4Imageloadder request)
    {
        listLoad.Enqueue(request);
        if (isloading) return;
        isloading = true;
        Run(ProcessQueue());
    }

    IEnumerator ProcessQueue()
    {
        while (listLoad.TryDequeue(out var request))
        {
            var name = url2nameData(request.url, 1);
            if (DownLoadUtil.IsCached(name))
            {
                if (request.cbTT is { } callback) loadTexttureFromCache(name, request.wImg, request.hImg, callback.Invoke);
                continue;
            }

            var reply = WebRequest.Get(request.url);
            yield return reply.Done;
            var decoding = Task.Run(() => reply.Error == null ? Sprite.FromFile(name, reply.Bytes) : null);
            yield return Wait.Until(() => decoding.IsCompleted);
            var sprite = decoding.IsCompletedSuccessfully ? decoding.Result : null;
            if (sprite == null) Log.Warn($"mysdk: ImageLoader can't load {request.url}: {reply.Error ?? "not an image"}");
            else DownLoadUtil.TryWrite(DownLoadUtil.CacheName(name), reply.Bytes);
            // Posted, so that an exception in the callback doesn't stop the queue.
            if (request.cbTT is { } cb) MainThread.Post(() => cb(sprite));
        }
        isloading = false;
    }

    static IEnumerator Read(string name, Action<Sprite?> cbLoad)
    {
        var file = DataFolder.Read(DownLoadUtil.CacheName(name));
        var decoding = Task.Run(() => file == null ? null : Sprite.FromFile(name, file));
        yield return Wait.Until(() => decoding.IsCompleted);
        var sprite = decoding.IsCompletedSuccessfully ? decoding.Result : null;
        // Delete a damaged file, so that it is downloaded again.
        if (file != null && sprite == null) DataFolder.Delete(DownLoadUtil.CacheName(name));
        cbLoad(sprite);
    }

    static void Save(Sprite texture, string name, string failure)
    {
        try
        {
            DataFolder.Write(name, texture.ToPng());
        }
        catch (Exception e)
        {
            Log.Error(failure + e);
        }
    }

    /// <summary>Returns the name of a URL's file in the cache. The type is 0 for text, 1 for an image, anything else for data.</summary>
    public static string url2nameData(string url, int typeData)
    {
        var extension = Extension().Match(url).Value;
        var start = Encoding.UTF8.GetBytes(url[..^extension.Length]);
        if (extension.Length == 0) extension = typeData switch { 0 => ".txt", 1 => ".jpg", _ => ".dat" };
        var name = Convert.ToBase64String(start).Replace('/', '_');
        if (name.Length > MaxNameLength) name = Convert.ToHexString(SHA256.HashData(start));
        return name + extension;
    }

    [GeneratedRegex(@"\.\w{2,4}\z", RegexOptions.ECMAScript)]
    private static partial Regex Extension();
}
