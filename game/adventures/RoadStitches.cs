using System.Numerics;

namespace Leaflock.Game.MinigamesMap;

/// <summary>A seam in the middle of a road, as long as the road has become.</summary>
public sealed class RoadStitches : Component
{
    internal Line _road = null!, _seam = null!;

    /// <summary>From one stitch to the next.</summary>
    internal float _spacing = 0.26f;
    private float _length;

    protected override void OnAnimate()
    {
        List<Vector2> road = _road.Points, seam = _seam.Points;

        // The last one may still have been on its way.
        if (seam.Count > 0 && seam.Count <= road.Count)
            Cut();
        for (int i = seam.Count; i < road.Count; i++)
        {
            _length += i > 0 ? Vector2.Distance(road[i - 1], road[i]) : 0;
            seam.Add(road[i]);
        }

        _seam.Tiling = new Vector2(_length / _spacing, 1);
    }

    private void Cut()
    {
        List<Vector2> seam = _seam.Points;
        _length -= seam.Count > 1 ? Vector2.Distance(seam[^2], seam[^1]) : 0;
        seam.RemoveAt(seam.Count - 1);
    }
}
