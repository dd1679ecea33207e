namespace PimbrelMain;

/// <summary>A cake-slice style and its number in the jump game.</summary>
public sealed class DataConvertCarpet
{
    public string _name = "";
    public int index;
}
