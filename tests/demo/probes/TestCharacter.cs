using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Somebody walks to each click: within two seconds, or after the other button at an even pace.</summary>
public sealed class TestCharacter : Component
{
    private const float Seconds = 2;

    internal CharacterMovement _player = null!;
    internal float _speed = 1;

    protected override void OnFrame()
    {
        if (Clicks.Began(Clicks.Primary, out Vector2 place))
            _player.MoveTo(place, Seconds, WriteEnd);
        if (Clicks.Began(Clicks.Secondary, out place))
            _player.MoveToBySpeed(place, _speed, WriteEnd);
    }

    private void WriteEnd() => Log.Write("<color=black>END</color>", this);
}
