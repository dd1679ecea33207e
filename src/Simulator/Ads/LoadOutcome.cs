namespace Simulator;

/// <summary>How a load ends: with an ad, without one, without an answer, or with an answer for another placement.</summary>
public enum LoadOutcome { Fill, NoFill, Silent, WrongPlacement }
