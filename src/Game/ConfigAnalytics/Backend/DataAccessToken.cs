/// <summary>Access token for the game's backend.</summary>
public sealed class DataAccessToken
{
    public string? access_token, token_type;
}
