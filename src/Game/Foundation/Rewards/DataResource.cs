using System.Text.Json.Serialization;

/// <summary>A reward or a price: what, how many, and how it looks.</summary>
public sealed class DataResource
{
    public string description = "";
    public DataTypeResource dataTypeResource = new();
    public int amount;

    [JsonIgnore] public Sprite? _icon;
    [JsonIgnore] public Sprite? _bg;

    /// <summary>Index into the icons of the sprite table; below 1, the table's row for the resource applies.</summary>
    [JsonInclude] internal short _idIcon;

    /// <summary>Index into the backgrounds of the sprite table; below 1, the table's row for the resource applies.</summary>
    [JsonInclude] internal short _idBg;

    public DataResource() { }

    public DataResource(DataTypeResource dataTypeResource, int amount)
    {
        this.dataTypeResource = dataTypeResource;
        this.amount = amount;
    }

    [JsonIgnore] public Sprite? icon { get => _icon; set => _icon = value; }
    [JsonIgnore] public Sprite? bg { get => _bg; set => _bg = value; }

    public int GetAmount() => amount;
    public short GetIdIcon() => _idIcon;
    public short GetIdBg() => _idBg;

    public void CopyData(DataResource from)
    {
        description = from.description;
        icon = from.icon;
        bg = from.bg;
        amount = from.amount;
        dataTypeResource = new(from.dataTypeResource.type, from.dataTypeResource.id);
    }
}
