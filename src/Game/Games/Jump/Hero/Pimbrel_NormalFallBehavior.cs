namespace PimbrelJump;

/// <summary>The state in which the hero falls.</summary>
public sealed class Pimbrel_NormalFallBehavior : IAnimatorState;
