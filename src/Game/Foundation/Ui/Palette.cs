namespace Foundation;

/// <summary>The colours of texts and shapes that are not drawings.</summary>
public static class Palette
{
    public static readonly Color Cream = Color.Hex("#FFF3DC");
    public static readonly Color Lemon = Color.Hex("#FFD34E");
    public static readonly Color Plum = Color.Hex("#3B2140");
    public static readonly Color Strawberry = Color.Hex("#FF5C7A");

    /// <summary>For less important text.</summary>
    public static readonly Color Faded = Color.Hex("#8A6F92");

    /// <summary>Dims the screen behind a popup.</summary>
    public static readonly Color Backdrop = Plum with { A = 0.72f };
}
