using System.Text.Json;
using System.Text.RegularExpressions;

namespace master;

/// <summary>Small operations on numbers, masks, enumerations, names and types.</summary>
public static partial class MasterHelper
{
    public static bool HasLayer(int idxLayerCheck, int valueAllLayer) => (valueAllLayer >> idxLayerCheck & 1) != 0;

    /// <summary>Returns whether a mask contains every layer of another.</summary>
    public static bool HasLayer(uint layerCheck, uint allLayer) => (layerCheck & allLayer) == layerCheck;

    public static bool HasLayerValue(int valueLayerCheck, int valueAllLayer) => (valueLayerCheck & valueAllLayer) == valueLayerCheck;

    public static float Round(float _value, int indexRound) => MathF.Round(_value * Shift(indexRound)) / Shift(indexRound);
    public static float Floor(float _value, int indexRound) => MathF.Floor(_value * Shift(indexRound)) / Shift(indexRound);
    public static float Ceil(float _value, int indexRound) => MathF.Ceiling(_value * Shift(indexRound)) / Shift(indexRound);

    /// <summary>Accepts letters of any script, digits, spaces, apostrophes, full stops and hyphens, but no leading space.</summary>
    public static bool ValidateName(string? input) => input != null && Name().IsMatch(input);

    public static TEnum CovertToEnum<TEnum>(int idEnum) where TEnum : struct, Enum => (TEnum)Enum.ToObject(typeof(TEnum), idEnum);

    public static TEnum CovertToEnum<TEnum>(int idEnum, TEnum defaulEnum) where TEnum : struct, Enum =>
        Enum.IsDefined(CovertToEnum<TEnum>(idEnum)) ? CovertToEnum<TEnum>(idEnum) : defaulEnum;

    public static TEnum CovertToEnum<TEnum>(string? nameOfEnum, TEnum defaulEnum = default) where TEnum : struct, Enum =>
        Enum.TryParse<TEnum>(nameOfEnum, out var member) ? member : defaulEnum;

    public static string JsonSerializeObject<T>(T t) => Json.Write(t);

    public static T? JsonDeserialize<T>(string? ob)
    {
        try
        {
            return ob == null ? default : Json.Read<T>(ob);
        }
        catch (Exception e) when (e is JsonException or NotSupportedException)
        {
            return default;
        }
    }

    public static void Debug<T>(T t) { }

    /// <summary>Returns all concrete classes of the game that derive from or implement a type, in order of declaration.</summary>
    public static IEnumerable<Type> GetAllTypesThatImplement<T>() =>
        typeof(MasterHelper).Assembly.GetTypes()
            .Where(static t => t is { IsClass: true, IsAbstract: false, ContainsGenericParameters: false } && t.IsAssignableTo(typeof(T)))
            .OrderBy(static t => t.MetadataToken);

    static float Shift(int places) => MathF.Pow(10, places);

    [GeneratedRegex(@"^(?! )[\p{L}\p{M}\p{N}' .\-]+\z")]
    private static partial Regex Name();
}
