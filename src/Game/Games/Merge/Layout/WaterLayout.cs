namespace MergeBoard;

/// <summary>The water of some levels.</summary>
static class WaterLayout
{
    public static void Register() => Templates.Register(WaterController.Path, Build);

    static void Build(SceneObject o)
    {
        o.Layer = Placing.WaterLayer;
        o.Add<WaterController>();
    }
}
