namespace Engine;

/// <summary>What a host needs to know of a game: what registers its scenes and templates, and which scene opens first.</summary>
public sealed record GameSetup(Action Register, string FirstScene);
