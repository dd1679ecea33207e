namespace PimbrelJump;

/// <summary>The state in which the hero stands.</summary>
public sealed class PimbrelIdle : IAnimatorState;
