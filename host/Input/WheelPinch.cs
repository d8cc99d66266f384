using System.Numerics;

namespace Leaflock.Host;

/// <summary>Turns steps of a mouse wheel into two fingers that spread or close, so that zooming knows one way only.</summary>
internal sealed class WheelPinch
{
    private const int FirstFinger = 100;
    private const float Spread = 240;
    private const float StepLength = 40;
    private const float Speed = 10;
    private Vector2 _middle;
    private float _distance;
    private float _left;
    private bool _isDown;

    public static bool Has(int finger) => finger is FirstFinger or FirstFinger + 1;

    public void Turn(Vector2 place, float steps)
    {
        if (!_isDown)
            _middle = place;

        // A turn back counts at once instead of waiting for the way already asked for.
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

            _isDown = true;
            _distance = Spread;
            Add(touches, TouchPhase.Began, 0);
            return;
        }

        float move = Math.Clamp(_left, -Speed, Speed);
        if (move == 0 || touches.Count > 0 || _distance + move is < Spread / 3 or > Spread * 3)
        {
            _isDown = false;
            Add(touches, TouchPhase.Ended, 0);
            return;
        }

        _left -= move;
        _distance += move;
        Add(touches, TouchPhase.Moved, move);
    }

    private void Add(List<Touch> touches, TouchPhase phase, float grown)
    {
        Vector2 half = new(_distance / 2, 0), moved = new(grown / 2, 0);
        touches.Add(new Touch(FirstFinger, phase, _middle - half, -moved));
        touches.Add(new Touch(FirstFinger + 1, phase, _middle + half, moved));
    }
}
