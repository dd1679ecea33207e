namespace PimrbelTutorial;

/// <summary>Marks the gift that the stork carries.</summary>
public sealed class GiftMove : Component;
