namespace duzero.sdk;

/// <summary>What boards show while no service has an ad for them.</summary>
public sealed partial class AdCanvasHelper
{
    const string KeyNextCreative = "adcanvas_6x5_idx";

    static AdCanvasHelper() => Statics.OnReset(() => cf_adcanvas_alshow = 1);

    readonly Dictionary<AdCanvasSize, TTWithTypeAdcanvas> dicDefault = [];

    /// <summary>1: boards of most services are shown even without an ad.</summary>
    public static int cf_adcanvas_alshow { get; private set; } = 1;

    /// <summary>Set by the scene: the image that fills a new board.</summary>
    public Sprite? textureDefault;

    /// <summary>Reads the default images from the settings, separated by '#'.</summary>
    public void configDefault()
    {
        dicDefault.Clear();
        var text = Prefs.GetString("adcanvas_v1_6x5");
        if (text != "")
        {
            var creatives = new TTWithTypeAdcanvas
            {
                list = [.. text.Split('#').Select(TTAdCanvas.Parse)],
                idx = Prefs.GetInt(KeyNextCreative),
            };
            if (creatives.idx < 0 || creatives.idx >= creatives.list.Count) creatives.idx = 0;
            dicDefault[AdCanvasSize.Size6x5] = creatives;
        }
        cf_adcanvas_alshow = dicDefault.Count > 0 ? Prefs.GetInt("cf_adcanvas_alshow", 1) : 0;
    }

    /// <summary>Returns the next default image; the callback receives it once it has loaded.</summary>
    public TTAdCanvas? getTTDefault(AdCanvasSize type, Action<TTAdCanvas, Sprite> cb)
    {
        if (!dicDefault.TryGetValue(type, out var creatives)) return null;
        var creative = creatives.list[creatives.idx];
        creatives.idx = (creatives.idx + 1) % creatives.list.Count;
        Prefs.SetInt(KeyNextCreative, creatives.idx);
        if (creative.textures.Count > 0) cb(creative, creative.textures[0]);
        else if (creative.urlImgs.Count > 0)
            ImageLoader.loadImageTexture(creative.urlImgs[0], 60, 50, sprite =>
            {
                if (sprite == null) return;
                creative.textures.Add(sprite);
                cb(creative, sprite);
            });
        return creative;
    }
}
