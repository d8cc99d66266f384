using System.Numerics;

namespace Leaflock.Game;

/// <summary>One corner of a way.</summary>
public sealed class WayPathPoint : Component;

/// <summary>A way for people to follow: its points are the children, in their order.</summary>
public sealed class WayPath : Component
{
    internal List<WayPathPoint> _points = [];
    internal bool _drawGizmo;

    protected override void OnConfigure()
    {
        if (_points.Count == 0)
            EditorRefresh();
    }

    public Vector2[] GetPositions() => [.. _points.Select(static point => point.Owner.Place)];

    public Vector2 GetFirstPos() => _points[0].Owner.Place;

    public void EditorRefresh() => _points = Owner.GetAllBelow<WayPathPoint>(alsoInactive: true);
}

/// <summary>Gives access to a walker. In a flat scene there is nothing to prepare: walkers never turn by themselves.</summary>
public sealed class NavMeshMovement : Component
{
    private Walker? _navMeshAgent;

    public Walker? NavMeshAgent => _navMeshAgent;

    protected override void OnInitialized() => _navMeshAgent = Owner.Get<Walker>();
}
