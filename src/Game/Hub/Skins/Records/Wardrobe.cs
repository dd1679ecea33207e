namespace PimbrelMain;

/// <summary>All costumes and slice styles by page.</summary>
public sealed class Wardrobe
{
    public List<ListObjectSkinData> skins = [];
    public List<ListObjectSkinData> slices = [];
}
