namespace PimbrelJump;

/// <summary>A thorny thing that crosses the tower and costs the run or the shield.</summary>
public sealed class TrapController : Component;
