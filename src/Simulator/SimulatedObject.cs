using System.Runtime.ExceptionServices;
using Platform;

namespace Simulator;

/// <summary>
/// An object in the phone's native code. Its constructor registers each method with the delegate that answers it. Callers must
/// use the delegate's parameter and return types, because values aren't converted.
/// </summary>
public abstract class SimulatedObject : IHostObject
{
    readonly Dictionary<string, Method> methods = [];
    string className = "";
    SimulatorLog? log;

    /// <summary>Registers a method. Methods that are called very often should not be logged.</summary>
    protected void On(string method, Delegate handler, bool logged = true) =>
        methods[method] = new(handler, [.. handler.Method.GetParameters().Select(p => p.ParameterType)], logged);

    public void Call(string method, params object?[] arguments) => InvokeMethod(method, typeof(void), arguments);

    public T Call<T>(string method, params object?[] arguments) => (T)InvokeMethod(method, typeof(T), arguments)!;

    internal void Connect(string name, SimulatorLog target)
    {
        className = name;
        log = target;
    }

    object? InvokeMethod(string name, Type returnType, object?[] arguments)
    {
        if (!methods.TryGetValue(name, out var method) || !method.Accepts(arguments) || method.Handler.Method.ReturnType != returnType)
        {
            var types = string.Join(", ", arguments.Select(static argument => argument?.GetType().Name ?? "null"));
            throw new MissingMethodException($"{className} has no {returnType.Name} {name}({types})");
        }

        object? result;
        try
        {
            result = method.Handler.DynamicInvoke(arguments);
        }
        catch (System.Reflection.TargetInvocationException e) when (e.InnerException != null)
        {
            ExceptionDispatchInfo.Throw(e.InnerException);
            throw;
        }
        if (method.IsLogged) log?.Write("call", className, name, arguments, result);
        return result;
    }

    sealed record Method(Delegate Handler, Type[] Parameters, bool IsLogged)
    {
        public bool Accepts(object?[] arguments)
        {
            if (arguments.Length != Parameters.Length) return false;
            for (var i = 0; i < arguments.Length; i++)
            {
                if (!IsAssignable(arguments[i], Parameters[i])) return false;
            }
            return true;
        }

        static bool IsAssignable(object? argument, Type type) => argument == null ? !type.IsValueType : type.IsInstanceOfType(argument);
    }
}
