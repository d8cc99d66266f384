namespace Leaflock.Game;

/// <summary>Hangs there and turns a little in the wind.</summary>
public sealed class Swaying : Component
{
    internal float _by = 1.5f;

    /// <summary>For there and back.</summary>
    internal float _time = 3;

    protected override void OnFirstFrame()
    {
        Owner.Angle = -_by;
        Owner.TurnTo(_by, _time / 2).Eased(Ease.SineInOut).Loops(-1, LoopKind.BackAndForth);
    }
}
