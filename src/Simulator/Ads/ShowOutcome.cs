namespace Simulator;

/// <summary>How the wish to show an ad ends.</summary>
public enum ShowOutcome { Accept, Refuse, AcceptThenFail, AcceptThenSilent }
