public class IceItemObjectSO : ItemObjectSO
{
    /// <summary>Path of the template that stands in the ice.</summary>
    public string inIceObject = "";
}
