namespace Leaflock.Game;

/// <summary>Makes furniture that was just moved count for walkers in the same frame.</summary>
public sealed class RuntimeUpdateMeshCache : Component
{
    private static Host.Floor cacheSources2D => Stage.Current.Floor;

    protected override void OnFrame()
    {
        if (cacheSources2D.HasChanged)
            cacheSources2D.Bake();
    }
}
