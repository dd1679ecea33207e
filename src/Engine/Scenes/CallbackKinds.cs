using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>The per-frame callbacks that a component class overrides; the others are never called.</summary>
[Flags]
enum CallbackKinds : byte { None = 0, FixedStep = 1, Frame = 2, LateFrame = 4 }

static class CallbackKindsOf
{
    static readonly ConcurrentDictionary<Type, CallbackKinds> known = new();

    public static CallbackKinds Type(Type type) => known.GetOrAdd(type, static t =>
        Own(t, "OnFixedStep", CallbackKinds.FixedStep) | Own(t, "OnFrame", CallbackKinds.Frame) | Own(t, "OnLateFrame", CallbackKinds.LateFrame));

    static CallbackKinds Own(Type type, string method, CallbackKinds kind) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic)!.DeclaringType == typeof(Component) ? CallbackKinds.None : kind;
}
