/// <summary>What the backend says to posted records.</summary>
public sealed class DataLogEventReceive
{
    public bool success;
    public string? message;
}
