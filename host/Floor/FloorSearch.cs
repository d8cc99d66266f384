using System.Numerics;

namespace Leaflock.Host;

/// <summary>Finds the shortest way between two triangles of one island, and pulls it tight around the corners.</summary>
internal sealed class FloorSearch(FloorMesh mesh)
{
    private readonly PriorityQueue<int, float> _open = new();
    private readonly List<(Vector2 Left, Vector2 Right)> _doors = [];
    private float[] _costs = [];
    private int[] _next = [];
    private Vector2[] _entries = [];
    private bool[] _isDone = [];

    public void Find(int first, Vector2 start, int last, Vector2 end, FloorPath path)
    {
        Search(first, start, last, end);
        ListDoors(first, end);
        Pull(start, path);
        path.Add(end);
    }

    /// <summary>From the goal to the start, so that each triangle then knows the next one on the way.</summary>
    private void Search(int first, Vector2 start, int last, Vector2 end)
    {
        if (_costs.Length < mesh.Count)
            (_costs, _next, _entries, _isDone) = (new float[mesh.Count], new int[mesh.Count], new Vector2[mesh.Count], new bool[mesh.Count]);
        Array.Fill(_costs, float.MaxValue);
        Array.Clear(_isDone);
        _open.Clear();

        (_costs[last], _next[last], _entries[last]) = (0, -1, end);
        _open.Enqueue(last, 0);
        while (_open.TryDequeue(out int triangle, out _) && triangle != first)
        {
            if (_isDone[triangle])
                continue;

            _isDone[triangle] = true;
            for (int side = 0; side < 3; side++)
                if (mesh.Neighbour(triangle, side) is >= 0 and int neighbour && !_isDone[neighbour])
                    Enter(neighbour, triangle, side, start);
        }
    }

    private void Enter(int neighbour, int triangle, int side, Vector2 start)
    {
        // Near the straight way, but a little to the middle of the door: the tight way isn't known yet.
        (Vector2 a, Vector2 b) = mesh.Side(triangle, side);
        Vector2 entry = Vector2.Lerp(Outlines.ClosestOnLine(a, b, _entries[triangle]), (a + b) / 2, 0.25f);
        float cost = _costs[triangle] + Vector2.Distance(_entries[triangle], entry);
        if (cost >= _costs[neighbour])
            return;

        (_costs[neighbour], _next[neighbour], _entries[neighbour]) = (cost, triangle, entry);
        _open.Enqueue(neighbour, cost + Vector2.Distance(entry, start));
    }

    private void ListDoors(int first, Vector2 end)
    {
        _doors.Clear();
        for (int triangle = first; _next[triangle] >= 0; triangle = _next[triangle])
            for (int side = 0; side < 3; side++)
                if (mesh.Neighbour(triangle, side) == _next[triangle])
                {
                    (Vector2 right, Vector2 left) = mesh.Side(triangle, side);
                    _doors.Add((left, right));
                    break;
                }

        _doors.Add((end, end));
    }

    /// <summary>Keeps a funnel of what can be seen through the doors so far; where it closes, the way has a corner.</summary>
    private void Pull(Vector2 start, FloorPath path)
    {
        Vector2 tip = start, left = start, right = start;
        int leftDoor = -1, rightDoor = -1;
        path.Add(start);
        for (int i = 0; i < _doors.Count; i++)
        {
            (Vector2 nextLeft, Vector2 nextRight) = _doors[i];
            if (FloorMesh.Cross(tip, right, nextRight) >= 0)
            {
                if (tip != right && FloorMesh.Cross(tip, left, nextRight) >= 0)
                {
                    path.Add(left);
                    (tip, right, i, rightDoor) = (left, left, leftDoor, leftDoor);
                    continue;
                }

                (right, rightDoor) = (nextRight, i);
            }

            if (FloorMesh.Cross(tip, left, nextLeft) <= 0)
            {
                if (tip != left && FloorMesh.Cross(tip, right, nextLeft) <= 0)
                {
                    path.Add(right);
                    (tip, left, i, leftDoor) = (right, right, rightDoor, rightDoor);
                    continue;
                }

                (left, leftDoor) = (nextLeft, i);
            }
        }
    }
}
