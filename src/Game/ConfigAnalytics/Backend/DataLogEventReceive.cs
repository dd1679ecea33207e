/// <summary>The backend's response to posted records.</summary>
public sealed class DataLogEventReceive
{
    public bool success;
    public string? message;
}
