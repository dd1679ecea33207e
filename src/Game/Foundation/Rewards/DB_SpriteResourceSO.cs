using System.Text.Json.Serialization;

/// <summary>The shared table of resource names, icons and backgrounds, from the asset "Sprite_Resource_SO".</summary>
public sealed class DB_SpriteResourceSO
{
    static DB_SpriteResourceSO? instance;

    public DB_SpriteResource[] matchTypeId = [];
    public Sprite[] icon = [];
    public Sprite[] bg = [];
    [JsonIgnore] public readonly Dictionary<string, DB_SpriteResource> dicSpriteResource = [];

    static DB_SpriteResourceSO() => Statics.OnReset(static () => instance = null);

    public static DB_SpriteResourceSO Instance
    {
        get
        {
            if (instance != null) return instance;
            var table = DataAssets.Load<DB_SpriteResourceSO>("Sprite_Resource_SO");
            table.Initialize();
            // Only now, because several threads use it.
            instance = table;
            return table;
        }
    }

    /// <summary>Indexes the rows by key. If two rows have the same key, the first one counts.</summary>
    public void Initialize()
    {
        dicSpriteResource.Clear();
        for (var j = 0; j < matchTypeId.Length; j++)
        {
            var key = matchTypeId[j].type.ToKey();
            if (!dicSpriteResource.TryAdd(key, matchTypeId[j]))
                Log.Error($"Check Error : Has key {key} in DB_SpriteResourceSO index {j}");
        }
    }

    public string? GetNameResource(DataTypeResource type) => dicSpriteResource.TryGetValue(type.ToKey(), out var row) ? row.Name : null;
    public Sprite? GetIcon(DataTypeResource type) => dicSpriteResource.TryGetValue(type.ToKey(), out var row) ? GetIcon(row.idIcon) : null;
    public Sprite? GetBg(DataTypeResource type) => dicSpriteResource.TryGetValue(type.ToKey(), out var row) ? GetBg(row.idBg) : null;
    public Sprite? GetIcon(short id) => icon.ElementAtClamped(id);
    public Sprite? GetBg(short id) => bg.ElementAtClamped(id);

    public void GetSprite(DataTypeResource type, out Sprite? icon, out Sprite? bg)
    {
        icon = GetIcon(type);
        bg = GetBg(type);
    }

    public void GetSprite(short idIcon, short idBg, out Sprite? icon, out Sprite? bg)
    {
        icon = GetIcon(idIcon);
        bg = GetBg(idBg);
    }
}
