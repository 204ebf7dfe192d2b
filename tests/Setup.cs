// There is one scene, one store and one clock, so tests run one after another.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
