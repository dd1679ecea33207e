/// <summary>What the backend says to the request for a token.</summary>
public sealed class DataReceiveOnGetAccessToken
{
    public bool success;
    public string? message;
    public DataAccessToken? data;
}
