/// <summary>The hero's costumes: "skin_0" is none, "skin_1" the first.</summary>
public static class HeroSkins
{
    const string Hero = "art/hero/hero";

    /// <summary>The skin of the hero's figure.</summary>
    public static string FigureSkin(string name) => name is "skin_0" or "" ? "" : name.Replace('_', '-');

    public static Sprite Picture(string name) => Assets.Sprite(FigureSkin(name) is { Length: > 0 } skin ? $"{Hero}.{skin}" : Hero);
}
