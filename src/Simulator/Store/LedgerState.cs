namespace Simulator;

/// <summary>Deferred orders wait for the player's money, paid ones for the game; used ones are only history.</summary>
enum LedgerState { Deferred, Paid, Confirmed, Used }
