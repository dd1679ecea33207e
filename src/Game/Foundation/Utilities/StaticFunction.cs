/// <summary>Small helpers for screens and layers. Nothing in the game uses this.</summary>
public static class StaticFunction
{
    const float SixteenToNine = 16f / 9;

    /// <summary>Returns how much taller than 16:9 the screen is.</summary>
    public static float DistanceRatioScreen() => Screen.Height / Screen.Width - SixteenToNine;

    public static void ChangeLayerRecursive(SceneObject item, int newLayer)
    {
        item.Layer = newLayer;
        foreach (var child in item.Children) ChangeLayerRecursive(child, newLayer);
    }
}
