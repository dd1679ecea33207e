/// <summary>The colours of texts and shapes that are not drawings.</summary>
public static class Palette
{
    public static readonly Color Cream = Color.Hex("#FFF3DC");
    public static readonly Color Lemon = Color.Hex("#FFD34E");
}
