/// <summary>Finds the drawings for the saved name of a costume ("skin_1").</summary>
public static class HeroCostume
{
    /// <summary>The name for no costume.</summary>
    public const string Plain = "skin_0";
    const string Figure = "art/hero/hero";

    /// <summary>Returns the figure's skin; empty for no costume, and for one that only another version has.</summary>
    public static string SkinOf(string costume) => costume.Replace('_', '-') is var skin && Assets.Has($"{Figure}.{skin}.svg") ? skin : "";

    /// <summary>Adds the hero in the player's current costume.</summary>
    public static SceneObject Hero(this SceneObject place, string animation) => place.Figure(Figure, animation).With(static hero => hero.Add<WornCostume>());

    /// <summary>Returns a still picture of the hero in a costume.</summary>
    public static Sprite PictureOf(string costume) => Assets.Sprite(SkinOf(costume) is { Length: > 0 } skin ? $"{Figure}.{skin}" : Figure);
}
