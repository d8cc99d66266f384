namespace Leaflock.Game;

/// <summary>Pools that several scenes share.</summary>
public sealed class PoolManagerConfig
{
    public List<Pool> Pools { get; init; } = [];
}
