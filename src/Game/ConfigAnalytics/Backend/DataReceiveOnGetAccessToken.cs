/// <summary>The backend's response to a token request.</summary>
public sealed class DataReceiveOnGetAccessToken
{
    public bool success;
    public string? message;
    public DataAccessToken? data;
}
