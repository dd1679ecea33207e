namespace Simulator;

/// <summary>Deferred orders await payment, paid ones confirmation by the game; used ones are only history.</summary>
enum LedgerState { Deferred, Paid, Confirmed, Used }
