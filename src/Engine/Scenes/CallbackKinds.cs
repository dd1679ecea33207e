using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>The per-frame callbacks that a component class overrides; the others are never called.</summary>
[Flags]
enum CallbackKinds : byte { None = 0, FixedStep = 1, Frame = 2, LateFrame = 4 }

/// <summary>Finds out which per-frame callbacks a component class overrides, once for each class.</summary>
static class OverriddenCallbacks
{
    static readonly ConcurrentDictionary<Type, CallbackKinds> cache = new();

    public static CallbackKinds Of(Type type) => cache.GetOrAdd(type, static t =>
        KindIfOverridden(t, "OnFixedStep", CallbackKinds.FixedStep)
        | KindIfOverridden(t, "OnFrame", CallbackKinds.Frame)
        | KindIfOverridden(t, "OnLateFrame", CallbackKinds.LateFrame));

    static CallbackKinds KindIfOverridden(Type type, string method, CallbackKinds kind) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic)!.DeclaringType == typeof(Component)
            ? CallbackKinds.None
            : kind;
}
