/*
 * Turns the path points into a fine chain of places and draws the road along it, with a shadow at
 * a fixed offset. InitCurrentProgress lays the part already travelled, and IeDrawPath continues
 * from its end to the next stop. Both rely on point i of the line belonging to _pathPos[i], and on
 * stops being found by exact equality.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.MinigamesMap;

/// <summary>The road: as far as it has come, and how it grows.</summary>
public sealed partial class ProgressMap
{
    private const float SegmentSize = 0.05f, SegmentTime = 0.01f;

    internal Line _lineRenderer = null!, _shadowRenderer = null!;
    internal Vector2 _shadowPos = new(0, -0.25f);

    /// <summary>The road runs through all of these. Some lie exactly on the stops.</summary>
    internal SceneObject[] _pathPoints = [];
    private readonly List<Vector2> _pathPos = [];

    private void SmoothPath() =>
        LineSmoother.Smooth([.. _pathPoints.Select(static point => new Vector3(point.LocalPlace, 0))], SegmentSize, _pathPos);

    /// <summary>Up to the stop that was just played, without it.</summary>
    private void InitCurrentProgress()
    {
        _lineRenderer.Points.Clear();
        _shadowRenderer.Points.Clear();
        int reached = _pathPos.IndexOf(PlaceOf(_currentProgressIndex - 1));
        // Nothing is laid in this case, and IeDrawPath starts from the beginning of the path.
        if (reached < 0)
            Log.Error($"The road misses stop {_currentProgressIndex - 1}", this);
        for (int i = 0; i < reached; i++)
            Append(_pathPos[i]);

        for (int i = 0; i < _mainPoints.Length; i++)
        {
            _mainPoints[i].Init();
            // With index 3, stops 0 and 1 are ticked at once; stop 2 waits for IeShowProgress.
            if (i < _currentProgressIndex - 1)
                _mainPoints[i].ShowTick(0);
        }
    }

    private IEnumerator IeDrawPath()
    {
        int last = _lineRenderer.Points.Count - 1;
        Vector2 end = last >= 0 ? _lineRenderer.Points[last] : _pathPos[0], goal = PlaceOf(_currentProgressIndex);
        while (last + 1 < _pathPos.Count && end != goal)
        {
            Vector2 target = _pathPos[last + 1];
            // The new point starts on the old end and is then pulled to the target.
            Append(end);
            last++;
            // Steps shorter than SegmentSize take no frame; in longer ones the share rises from 0
            // to 1 within SegmentTime.
            for (float elapsed = 0; Vector2.Distance(end, target) >= SegmentSize; elapsed += Clock.Delta)
            {
                end += (target - end) * Math.Clamp(elapsed / SegmentTime, 0, 1);
                Put(last, end);
                yield return null;
            }

            // Lands exactly, or end would not equal the goal and the road would run on.
            end = target;
            Put(last, end);
        }
    }

    private Vector2 PlaceOf(int point) => _mainPoints[point].Owner.LocalPlace;

    private void Append(Vector2 place)
    {
        _lineRenderer.Points.Add(place);
        _shadowRenderer.Points.Add(place + _shadowPos);
    }

    private void Put(int at, Vector2 place)
    {
        _lineRenderer.Points[at] = place;
        _shadowRenderer.Points[at] = place + _shadowPos;
    }
}
