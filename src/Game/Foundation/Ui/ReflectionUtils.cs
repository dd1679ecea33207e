using System.Reflection;

/// <summary>Lists the members of a class, followed by those of its base classes. Nothing in the game uses this.</summary>
public static class ReflectionUtils
{
    const BindingFlags Declared = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static
        | BindingFlags.DeclaredOnly;

    public static IEnumerable<FieldInfo> GetAllFields(Type? type) => Levels(type).SelectMany(static t => t.GetFields(Declared));
    public static IEnumerable<PropertyInfo> GetAllProperties(Type? type) => Levels(type).SelectMany(static t => t.GetProperties(Declared));
    public static IEnumerable<MethodInfo> GetAllMethods(Type? type) => Levels(type).SelectMany(static t => t.GetMethods(Declared));

    /// <summary>Returns only the constructors of the class itself, because they aren't inherited.</summary>
    public static IEnumerable<ConstructorInfo> GetAllConstructors(Type? type) => type?.GetConstructors(Declared) ?? [];

    static IEnumerable<Type> Levels(Type? type)
    {
        for (; type != null; type = type.BaseType) yield return type;
    }
}
