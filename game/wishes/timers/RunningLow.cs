namespace Leaflock.Game;

/// <summary>A ring takes another colour when little of it is left.</summary>
public sealed class RunningLow : Component
{
    internal Image _ring = null!;
    internal Picture? _full;
    internal Picture? _low;
    internal float _share = 0.4f;

    protected override void OnLateFrame() => _ring.Picture = _ring.FillAmount < _share ? _low : _full;
}
