using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Compiles the game on background threads: in the first frame of a large scene, JIT compilation takes longer than everything else.
/// </summary>
public static class CompilingAhead
{
    const BindingFlags DeclaredMembers = BindingFlags.DeclaredOnly
        | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;
    const int Threads = 2;

    /// <summary>The type argument for which .NET compiles the generic code that all reference types share.</summary>
    static readonly Type? anyClass = typeof(object).Assembly.GetType("System.__Canon");

    /// <summary>Starts compiling the engine and all assemblies that use it; does nothing without a window.</summary>
    public static void Begin()
    {
        if (DrawingAhead.Scale == 0) return;
        var engine = typeof(CompilingAhead).Assembly;
        var game = AppDomain.CurrentDomain.GetAssemblies()
            .Where(a => a.GetReferencedAssemblies().Any(r => r.Name == engine.GetName().Name));
        var types = new ConcurrentQueue<Type>(game.Prepend(engine).SelectMany(static a => a.GetTypes()));
        Start(SolverWarmUp.Run);
        for (var i = 0; i < Threads; i++) Start(() => Compile(types));
    }

    static void Start(Action work) =>
        new Thread(() => Try(work)) { Name = "compiling ahead", IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();

    static void Try(Action work)
    {
        try
        {
            work();
        }
        catch (Exception e)
        {
            Log.Warn($"compiling ahead failed: {e.Message}");
        }
    }

    static void Compile(ConcurrentQueue<Type> types)
    {
        while (types.TryDequeue(out var type))
        {
            foreach (var method in type.GetMembers(DeclaredMembers).OfType<MethodBase>())
            {
                if (!method.IsAbstract && method.MethodImplementationFlags == MethodImplAttributes.IL)
                    Compile(method);
            }
        }
    }

    static void Compile(MethodBase method)
    {
        Type[] typeParameters = [.. method.DeclaringType!.GetGenericArguments(),
            .. method.IsGenericMethod ? method.GetGenericArguments() : []];
        if (typeParameters.Length == 0) RuntimeHelpers.PrepareMethod(method.MethodHandle);
        else if (anyClass != null)
            RuntimeHelpers.PrepareMethod(method.MethodHandle, [.. typeParameters.Select(static _ => anyClass.TypeHandle)]);
    }
}
