/// <summary>Marks an object that holds several pools.</summary>
public class PoolListT : Component;
