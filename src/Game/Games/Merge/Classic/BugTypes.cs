/// <summary>The bugs of the endless game.</summary>
public enum BugTypes { None, Worm, Butterfly, Bee, Ant }
