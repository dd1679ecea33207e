using System.Text.Json;
using System.Text.RegularExpressions;

namespace master;

/// <summary>Small operations on numbers, masks, enumerations, names and types.</summary>
public static partial class MasterHelper
{
    /// <summary>Returns whether a mask contains the layer with an index.</summary>
    public static bool HasLayer(int idxLayerCheck, int valueAllLayer) => ((valueAllLayer >> idxLayerCheck) & 1) != 0;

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

    /// <summary>Does nothing, and nothing in the game uses it.</summary>
    public static void Debug<T>(T t) { }

    /// <summary>Returns all concrete classes of the game that derive from or implement a type, in order of declaration.</summary>
    public static IEnumerable<Type> GetAllTypesThatImplement<T>() =>
        typeof(MasterHelper).Assembly.GetTypes()
            .Where(static t => t is { IsClass: true, IsAbstract: false, ContainsGenericParameters: false } && t.IsAssignableTo(typeof(T)))
            .OrderBy(static t => t.MetadataToken);

    /// <summary>
    /// Provides one view per item: reuses existing views, adds clones of the template to the holder for missing ones, and hides the
    /// rest. The template is hidden, and so are its clones until <paramref name="onSetup"/> shows them.
    /// </summary>
    public static void InitListObj<TData, TView>(IReadOnlyCollection<TData>? data, TView objPf, List<TView>? objs, SceneObject holdObj,
        Action<TView, int>? onSetup)
        where TView : Component => InitListObj(data?.Count ?? 0, objPf, objs, holdObj, onSetup);

    public static void InitListObj<TView>(int num, TView objPf, List<TView>? objs, SceneObject holdObj, Action<TView, int>? onSetup)
        where TView : Component
    {
        objs ??= [];
        objPf.Owner.ActiveSelf = false;
        for (var j = 0; j < num; j++)
        {
            if (j == objs.Count) objs.Add(objPf.Owner.Clone(holdObj, withListeners: true).Get<TView>());
            onSetup?.Invoke(objs[j], j);
        }
        for (var j = Math.Max(0, num); j < objs.Count; j++) objs[j].Owner.ActiveSelf = false;
    }

    /// <summary>Like <see cref="InitListObj{TData,TView}"/>, but returns a sequence for the caller to fill.</summary>
    public static Sequence InitListObjTween<TData, TView>(IReadOnlyCollection<TData>? data, TView objPf, List<TView>? objs,
        SceneObject holdObj, Action<TView, int>? onSetup)
        where TView : Component
    {
        InitListObj(data, objPf, objs, holdObj, onSetup);
        return new Sequence();
    }

    static float Shift(int places) => MathF.Pow(10, places);

    [GeneratedRegex(@"^(?! )[\p{L}\p{M}\p{N}' .\-]+\z")]
    private static partial Regex Name();
}
