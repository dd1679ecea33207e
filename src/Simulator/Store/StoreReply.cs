namespace Simulator;

/// <summary>How a request to the simulated store ends.</summary>
public enum StoreReply { Ok, Fail, Silent }
