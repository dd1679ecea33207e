namespace Simulator;

/// <summary>How a load ends.</summary>
public enum LoadOutcome { Fill, NoFill, Silent, WrongPlacement }
