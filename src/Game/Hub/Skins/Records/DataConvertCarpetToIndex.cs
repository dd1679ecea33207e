namespace PimbrelMain;

/// <summary>The cake-slice styles by name, with their numbers in the jump game.</summary>
public sealed class DataConvertCarpetToIndex
{
    static readonly string[] names = ["Pudding", "Moon", "Magic", "Universe", "Home", "Orange", "Macaron", "Donut", "Cupcake", "CreamCake"];

    public List<DataConvertCarpet> dataConvertCarpets = [.. names.Select((name, index) => new DataConvertCarpet
    {
        _name = name,
        index = index,
    })];
}
