using System.Globalization;
using duzero.sdk;

/// <summary>Identifies something that the player can own: its kind, and the item of that kind.</summary>
public sealed class DataTypeResource
{
    public RES_type type;
    public int id;

    public DataTypeResource() : this(RES_type.GOLD) { }

    public DataTypeResource(RES_type type, int id = 0)
    {
        this.type = type;
        this.id = id;
    }

    /// <summary>Returns the key in the sprite table, such as "GOLD_0".</summary>
    public string ToKey() => string.Create(CultureInfo.InvariantCulture, $"{type}_{id}");

    /// <summary>Returns the name of the balance, such as "gold_0".</summary>
    public static string ToKeyName(RES_type type, int id) =>
        string.Create(CultureInfo.InvariantCulture, $"{type.ToString().ToLowerInvariant()}_{id}");
}
