using Wickward.Engine.Tests;

// The engine is one world for the whole program.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

// Started by tests as a process of its own.
if (args is ["store", var file]) StoreTests.WriteUntilKilled(file);
