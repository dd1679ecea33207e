namespace Hub;

/// <summary>Finds the art for the saved name of a costume ("skin_1").</summary>
public static class HeroCostume
{
    /// <summary>The name for no costume.</summary>
    public const string Plain = "skin_0";
    const string Figure = "art/hero/hero";

    /// <summary>Returns the figure's skin; empty for no costume, or for one that this version doesn't have.</summary>
    public static string SkinOf(string costume)
    {
        var skin = costume.Replace('_', '-');
        return Assets.Has($"{Figure}.{skin}.svg") ? skin : "";
    }

    /// <summary>Adds the hero in the player's current costume.</summary>
    public static SceneObject Hero(this SceneObject target, string animation) =>
        target.Figure(Figure, animation).With(static hero => hero.Add<WornCostume>());

    /// <summary>Returns a sprite of the hero in a costume.</summary>
    public static Sprite SpriteOf(string costume)
    {
        var skin = SkinOf(costume);
        return Assets.Sprite(skin == "" ? Figure : $"{Figure}.{skin}");
    }
}
