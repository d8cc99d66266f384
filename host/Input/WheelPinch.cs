using System.Numerics;

namespace Leaflock.Host;

/// <summary>Turns steps of a mouse wheel into two fingers that spread or close, so that zooming knows one way only.</summary>
internal sealed class WheelPinch
{
    private const int FirstFinger = 100;
    private const float Spread = 240;
    private const float StepLength = 40;
    private const float Speed = 10;

    /// <summary>Far beyond what any view can zoom. The fingers are nowhere on the window, so they may be that far apart.</summary>
    private const float LongestWay = 3 * Spread;

    /// <summary>Frames for which the fingers rest before they leave, so that a view that follows them softly arrives.</summary>
    private const int Rest = 12;

    private Vector2 _middle;
    private float _way;
    private float _left;
    private int _rested;
    private bool _isDown;
    private bool _hasTurnedBack;

    /// <summary>Each step zooms by the same share, however many went before.</summary>
    private float Distance => Spread * MathF.Exp(_way / Spread);

    public static bool Has(int finger) => finger is FirstFinger or FirstFinger + 1;

    public void Turn(Vector2 place, float steps)
    {
        if (!_isDown)
            _middle = place;

        // A turn back counts at once: neither the way still asked for nor one that led beyond the limit has to be undone.
        _hasTurnedBack |= _isDown && _way * steps < 0;
        _left = _left * steps < 0 ? steps * StepLength : _left + steps * StepLength;
    }

    /// <summary>Adds its fingers to those of the frame. Real ones go first: the wheel waits or lets go.</summary>
    public void Step(List<Touch> touches)
    {
        if (!_isDown)
        {
            if (_left == 0)
                return;
            if (touches.Count > 0)
            {
                _left = 0;
                return;
            }

            (_isDown, _hasTurnedBack, _way, _rested) = (true, false, 0, 0);
            Add(touches, TouchPhase.Began, 0);
            return;
        }

        float move = Math.Clamp(_left, -Speed, Speed);
        _rested = move == 0 ? _rested + 1 : 0;
        if (_rested > Rest || _hasTurnedBack || touches.Count > 0)
        {
            _isDown = false;
            Add(touches, TouchPhase.Ended, 0);
            return;
        }

        _left -= move;
        float before = Distance;
        _way = Math.Clamp(_way + move, -LongestWay, LongestWay);
        Add(touches, move == 0 ? TouchPhase.Still : TouchPhase.Moved, Distance - before);
    }

    private void Add(List<Touch> touches, TouchPhase phase, float grown)
    {
        Vector2 half = new(Distance / 2, 0), moved = new(grown / 2, 0);
        touches.Add(new Touch(FirstFinger, phase, _middle - half, -moved));
        touches.Add(new Touch(FirstFinger + 1, phase, _middle + half, moved));
    }
}
