using System.Numerics;

namespace Leaflock.Game;

/// <summary>One cloud, on its way or waiting for the next.</summary>
public sealed class Cloud : Component
{
    internal bool _isFree = true;
    private Tween? _flight;

    public bool Free => _isFree;

    public void StartFly(Vector2 startPosition, Vector2 targetPosition, float scale, float duration)
    {
        _isFree = false;
        _flight?.Kill();
        Owner.LocalScale = new Vector3(scale, scale, 0);
        Owner.Position = new Vector3(startPosition, 0);
        _flight = Owner.MoveTo(targetPosition, duration).OnComplete(() => _isFree = true);
    }

    /// <summary>Switched off on its way, it goes on from there when it is seen again.</summary>
    protected override void OnEnabled() => Hold(false);

    protected override void OnDisabled() => Hold(true);

    private void Hold(bool isHeld)
    {
        if (_flight is not null)
            _flight.IsPaused = isHeld;
    }
}
