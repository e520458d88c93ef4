// The engine's managers are static: one game runs at a time in a process.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
