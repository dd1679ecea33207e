using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Compiles the game on a thread of its own: in the first frame of a large scene that takes longer than all its work.</summary>
public static class CompilingAhead
{
    const BindingFlags Own = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Begins with the code of a game and of the engine; does nothing without a window.</summary>
    public static void Begin(Assembly game)
    {
        if (DrawingAhead.Scale == 0) return;
        new Thread(() => Compile([game, typeof(CompilingAhead).Assembly])) { Name = "compiling ahead", IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();
    }

    static void Compile(Assembly[] assemblies)
    {
        try
        {
            foreach (var type in assemblies.SelectMany(static a => a.GetTypes()))
                foreach (var method in type.GetMembers(Own).OfType<MethodBase>())
                    if (CanCompile(method))
                        RuntimeHelpers.PrepareMethod(method.MethodHandle);
        }
        catch (Exception e)
        {
            Log.Warn($"the game is compiled only as it is needed: {e.Message}");
        }
    }

    /// <summary>Has a body, and one only.</summary>
    static bool CanCompile(MethodBase method) =>
        !method.IsAbstract && method.MethodImplementationFlags == MethodImplAttributes.IL && !method.ContainsGenericParameters && !method.DeclaringType!.ContainsGenericParameters;
}
