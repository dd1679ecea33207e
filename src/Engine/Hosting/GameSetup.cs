namespace Engine;

/// <summary>What a host needs to run a game: the registration of its scenes and templates, and the scene that opens first.</summary>
public sealed record GameSetup(Action Register, string FirstScene);
