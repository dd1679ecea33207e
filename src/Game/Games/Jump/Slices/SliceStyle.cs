namespace PimbrelJump;

/// <summary>The artwork for each style of the slices.</summary>
public static class SliceStyle
{
    static readonly string[] skins =
    [
        "", "skin-moon", "skin-magic", "skin-universe", "skin-home",
        "skin-orange", "skin-macaron", "skin-donut", "skin-cupcake", "skin-creamcake",
    ];

    public static string SkinOf(Map map) => skins[(int)map];

    /// <summary>Returns the light of the perfect streak; the last six styles share one.</summary>
    public static Sprite StreakOf(Map map) => Assets.Sprite($"art/jump/fx-streak-{Math.Min((int)map, 4)}");
}
