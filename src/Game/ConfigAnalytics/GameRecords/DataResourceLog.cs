/// <summary>A resource in a record: its display name and amount.</summary>
public sealed class DataResourceLog
{
    public string? name;
    public int amount;

    /// <summary>Returns null if there are none, so that the record omits the field.</summary>
    public static DataResourceLog[]? From(DataResource[]? resources)
    {
        if (resources is not { Length: > 0 }) return null;
        return Array.ConvertAll(resources, static resource => new DataResourceLog
        {
            name = DB_SpriteResourceSO.Instance.GetNameResource(resource.dataTypeResource),
            amount = resource.amount,
        });
    }
}
