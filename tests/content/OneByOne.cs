// There is one current stage, as in the game.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
