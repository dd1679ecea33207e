/// <summary>Marks an object that holds several pools. Nothing in the game uses this.</summary>
public sealed class PoolListT : Component;
