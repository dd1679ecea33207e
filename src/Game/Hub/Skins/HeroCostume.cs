/// <summary>From the stored name of a costume ("skin_1") to the drawing that shows it.</summary>
public static class HeroCostume
{
    /// <summary>The name of none.</summary>
    public const string Plain = "skin_0";
    const string Figure = "art/hero/hero";

    /// <summary>The figure's skin; none, too, for a costume that only another version has.</summary>
    public static string SkinOf(string costume) => costume.Replace('_', '-') is var skin && Assets.Has($"{Figure}.{skin}.svg") ? skin : "";

    /// <summary>The hero as the player dressed him.</summary>
    public static SceneObject Hero(this SceneObject place, string animation) => place.Figure(Figure, animation).With(static hero => hero.Add<WornCostume>());

    /// <summary>The hero standing still in a costume.</summary>
    public static Sprite PictureOf(string costume) => Assets.Sprite(SkinOf(costume) is { Length: > 0 } skin ? $"{Figure}.{skin}" : Figure);
}
