namespace Platform;

/// <summary>
/// An object of the phone's code. Arguments keep their exact types (string, bool, int, float, long, double);
/// an unknown method or a wrong type throws.
/// </summary>
public interface IHostObject
{
    void Call(string method, params object?[] arguments);
    T Call<T>(string method, params object?[] arguments);
}
