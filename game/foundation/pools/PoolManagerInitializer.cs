namespace Leaflock.Game;

/// <summary>Gives a scene's manager the pools of a configuration.</summary>
public sealed class PoolManagerInitializer : Component
{
    internal PoolManagerConfig _config = null!;
    internal PoolManager _poolManager = null!;

    protected override void OnInitialized()
    {
        _poolManager.pools.AddRange(_config.Pools);
        _poolManager.Init();
    }
}
