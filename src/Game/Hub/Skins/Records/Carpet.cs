namespace PimbrelMain;

/// <summary>A slice style and the skin of the slice's figure that shows it.</summary>
public sealed class Carpet
{
    public string _name = "";
    public string skeletonGraphic = "";
}
