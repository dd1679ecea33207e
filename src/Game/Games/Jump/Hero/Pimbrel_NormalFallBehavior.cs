namespace PimbrelJump;

/// <summary>The hero falls.</summary>
public sealed class Pimbrel_NormalFallBehavior : IAnimatorState;
