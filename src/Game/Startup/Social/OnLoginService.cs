namespace duzero.sdk;

/// <summary>Receives the result of a sign-in: its status, the player's id, the token and the name.</summary>
public delegate void OnLoginService(int status, string id, string token, string name);
