using System.Text.Json.Serialization;

/// <summary>A row of the sprite table: the name and the images of one resource key.</summary>
public struct DB_SpriteResource
{
    [JsonInclude] string name = "";
    public DataTypeResource type = new();
    public short idIcon;
    public short idBg;

    public DB_SpriteResource() { }

    [JsonIgnore] public readonly string Name => name;
}
