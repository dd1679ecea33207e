namespace PimbrelJump;

/// <summary>Keeps the place of the stone challenge's own set-up, which needs nothing so far.</summary>
public sealed class SetUpChallengeMapStone : Component;
