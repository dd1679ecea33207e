// The engine keeps its state in static members, so tests can't run in parallel.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
