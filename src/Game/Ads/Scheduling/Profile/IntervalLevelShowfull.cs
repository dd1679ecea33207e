/// <summary>Filled in with the rules.</summary>
public sealed partial class IntervalLevelShowfull;
