namespace duzero.sdk;

/// <summary>What boards show while no service has an ad for them.</summary>
public sealed partial class AdCanvasHelper
{
    const string KeyNextCreative = "adcanvas_6x5_idx";

    static AdCanvasHelper() => Statics.OnReset(() => cf_adcanvas_alshow = 1);

    readonly Dictionary<AdCanvasSize, TTWithTypeAdcanvas> dicDefault = [];

    /// <summary>1: boards of most services are shown even without an ad.</summary>
    public static int cf_adcanvas_alshow { get; private set; } = 1;

    /// <summary>Set by the scene: the picture that fills a new board.</summary>
    public Sprite? textureDefault;

    /// <summary>Reads the default pictures from the settings, separated by '#'.</summary>
    public void configDefault()
    {
        dicDefault.Clear();
        var text = Prefs.GetString("adcanvas_v1_6x5");
        if (text != "")
        {
            var pictures = new TTWithTypeAdcanvas { list = [.. text.Split('#').Select(TTAdCanvas.Parse)], idx = Prefs.GetInt(KeyNextCreative) };
            if (pictures.idx < 0 || pictures.idx >= pictures.list.Count) pictures.idx = 0;
            dicDefault[AdCanvasSize.Size6x5] = pictures;
        }
        cf_adcanvas_alshow = dicDefault.Count > 0 ? Prefs.GetInt("cf_adcanvas_alshow", 1) : 0;
    }

    /// <summary>Returns the next default picture; the callback receives it once it has loaded.</summary>
    public TTAdCanvas? getTTDefault(AdCanvasSize type, Action<TTAdCanvas, Sprite> cb)
    {
        if (!dicDefault.TryGetValue(type, out var pictures)) return null;
        var creative = pictures.list[pictures.idx];
        pictures.idx = (pictures.idx + 1) % pictures.list.Count;
        Prefs.SetInt(KeyNextCreative, pictures.idx);
        if (creative.textures.Count > 0) cb(creative, creative.textures[0]);
        else if (creative.urlImgs.Count > 0)
            ImageLoader.loadImageTexture(creative.urlImgs[0], 60, 50, picture =>
            {
                if (picture == null) return;
                creative.textures.Add(picture);
                cb(creative, picture);
            });
        return creative;
    }
}
