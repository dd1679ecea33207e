namespace duzero.sdk;

/// <summary>Native ads on the same layer. Only those on the topmost layer take taps.</summary>
public sealed class LayerNativeOb
{
    static readonly List<LayerNativeOb> listLayerNative = [];

    readonly List<AdsNativeWrapper> listNativeOb = [];
    int number;

    static LayerNativeOb() => Statics.OnReset(listLayerNative.Clear);

    /// <summary>Puts a widget on its numbered layer, or on a new one on top when it has no number.</summary>
    public static void checkAddLayer(AdsNativeWrapper widget)
    {
        var layer = widget.layerObject < 1 ? null : listLayerNative.Find(l => l.number == widget.layerObject);
        if (layer == null)
        {
            layer = new LayerNativeOb { number = widget.layerObject };
            listLayerNative.Add(layer);
        }
        layer.listNativeOb.Add(widget);
        EnableTopLayer();
    }

    public static void checkRemoveLayer(AdsNativeWrapper widget)
    {
        var layer = listLayerNative.FindLast(l => l.listNativeOb.Contains(widget));
        layer?.listNativeOb.Remove(widget);
        if (layer is { listNativeOb.Count: 0 }) listLayerNative.Remove(layer);
        EnableTopLayer();
    }

    static void EnableTopLayer()
    {
        foreach (var layer in listLayerNative)
        {
            foreach (var widget in layer.listNativeOb)
                widget.adNativeObject.setEnableClick(layer == listLayerNative[^1]);
        }
    }
}
