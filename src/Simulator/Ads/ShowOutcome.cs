namespace Simulator;

/// <summary>How a request to show an ad ends.</summary>
public enum ShowOutcome { Accept, Refuse, AcceptThenFail, AcceptThenSilent }
