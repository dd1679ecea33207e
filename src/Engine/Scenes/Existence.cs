using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Checks that objects and components are neither null nor destroyed.</summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this SceneObject? item) => item is { IsDestroyed: false };

    public static bool Exists([NotNullWhen(true)] this Component? item) => item is { IsDestroyed: false };

    /// <summary>Returns the component, or null if it is destroyed, for use with ?. and ??.</summary>
    public static T? OrNull<T>(this T? item) where T : Component => item is { IsDestroyed: false } ? item : null;
}
