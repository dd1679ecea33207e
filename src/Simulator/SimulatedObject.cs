using System.Runtime.ExceptionServices;
using Platform;

namespace Simulator;

/// <summary>
/// An object in the phone's native code. Its constructor registers each method with the delegate that answers it; callers must
/// match the delegate's parameter types exactly.
/// </summary>
public abstract class SimulatedObject : IHostObject
{
    readonly Dictionary<string, Method> methods = [];
    string className = "";
    SimulatorLog? log;

    /// <summary>Registers a method. Methods that are called all the time stay out of the log.</summary>
    protected void On(string method, Delegate answer, bool logged = true) =>
        methods[method] = new(answer, [.. answer.Method.GetParameters().Select(p => p.ParameterType)], logged);

    public void Call(string method, params object?[] arguments) => Answer(method, typeof(void), arguments);

    public T Call<T>(string method, params object?[] arguments) => (T)Answer(method, typeof(T), arguments)!;

    internal void Connect(string name, SimulatorLog target) => (className, log) = (name, target);

    object? Answer(string name, Type wanted, object?[] arguments)
    {
        if (!methods.TryGetValue(name, out var method) || !method.Takes(arguments) || method.Answer.Method.ReturnType != wanted)
            throw new MissingMethodException($"{className} has no {wanted.Name} {name}({string.Join(", ", arguments.Select(a => a?.GetType().Name ?? "null"))})");
        object? result;
        try
        {
            result = method.Answer.DynamicInvoke(arguments);
        }
        catch (System.Reflection.TargetInvocationException e) when (e.InnerException != null)
        {
            ExceptionDispatchInfo.Throw(e.InnerException);
            throw;
        }
        if (method.IsLogged) log?.Write("call", className, name, arguments, result);
        return result;
    }

    sealed record Method(Delegate Answer, Type[] Parameters, bool IsLogged)
    {
        public bool Takes(object?[] arguments)
        {
            if (arguments.Length != Parameters.Length) return false;
            for (var i = 0; i < arguments.Length; i++)
                if (arguments[i] == null ? Parameters[i].IsValueType : !Parameters[i].IsInstanceOfType(arguments[i]))
                    return false;
            return true;
        }
    }
}
