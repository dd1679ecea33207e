namespace duzero.sdk;

/// <summary>Hears how a sign-in ended: its status, the player's id, the token and the name.</summary>
public delegate void OnLoginService(int status, string id, string token, string name);
