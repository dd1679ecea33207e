namespace Platform;

/// <summary>
/// An object in the phone's native code. Argument types must match exactly (string, bool, int, float, long, double); an unknown
/// method or a wrong type throws.
/// </summary>
public interface IHostObject
{
    void Call(string method, params object?[] arguments);
    T Call<T>(string method, params object?[] arguments);
}
