namespace Leaflock.Game;

/// <summary>Goes up and down a little, to be noticed.</summary>
public sealed class Bobbing : Component
{
    internal float _by = 0.08f;
    internal float _time = 0.6f;

    protected override void OnFirstFrame() =>
        Owner.MoveYTo(Owner.LocalPosition.Y + _by, _time, local: true).Eased(Ease.SineInOut).Loops(-1, LoopKind.BackAndForth);
}
