namespace PimbrelMain;

/// <summary>All costumes and slice styles by page, from the asset "hub/skins".</summary>
public sealed class Wardrobe
{
    public List<ListObjectSkinData> skins = [];
    public List<ListObjectSkinData> slices = [];
}
