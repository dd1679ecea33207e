namespace PimbrelJump;

/// <summary>The hero stands.</summary>
public sealed class PimbrelIdle : IAnimatorState;
