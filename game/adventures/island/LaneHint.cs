namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>Whoever has never steered is shown how, when the first log comes straight at the raft.</summary>
public sealed class LaneHint : Component
{
    private const string Known = "raft_steered";
    private const float Soon = 24, NotYet = 4;

    internal PlayerMovement _raft = null!;
    internal ItemsSpawner _river = null!;

    /// <summary>The hand taps on the arrow.</summary>
    internal FingerMakeClickLocal _finger = null!;
    private RiverItem? _shownFor;

    protected override void OnEnabled()
    {
        _raft.OnLineChanged += Learn;
        Enabled = Prefs.GetInt(Known) == 0;
    }

    protected override void OnFrame()
    {
        if (_raft.Active && Find() is { } log && log != _shownFor)
        {
            _shownFor = log;
            _finger.Play((IsTopLane ? _raft.downButton : _raft.upButton).Owner);
        }
        else if (!_raft.Active)
        {
            _finger.Stop();
        }
    }

    protected override void OnDisabled() => _raft.OnLineChanged -= Learn;

    private bool IsTopLane => _raft.GetCurLineIndex == 0;

    private void Learn()
    {
        Prefs.SetInt(Known, 1);
        _finger.Stop();
        Enabled = false;
    }

    /// <summary>What lies ahead in the raft's own lane, not so near that it is too late.</summary>
    private RiverItem? Find()
    {
        foreach (RiverItem item in _river.obstaclesPool)
            if (item.IsSummoned && item.Owner.Place.Y == _raft.Positions[_raft.GetCurLineIndex].Place.Y
                && item.Owner.Place.X - _raft.Owner.Place.X is > NotYet and < Soon)
                return item;
        return null;
    }
}
