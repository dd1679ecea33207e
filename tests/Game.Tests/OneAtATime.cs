// The engine and the game keep their state in static members, so tests can't run in parallel.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
