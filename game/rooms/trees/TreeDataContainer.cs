using System.Numerics;

namespace Leaflock.Game;

/// <summary>Where trees were cut down, in the order in which it happened. Field names are those of saved games.</summary>
public sealed class TreeDataContainer
{
    public List<Vector3> SavedTreePosition = [];
}
