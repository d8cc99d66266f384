namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>
/// Who strays into the garden or to its party before a room is furnished may play there. When he does nothing for a while,
/// the hand points the way home.
/// </summary>
public sealed class HomewardHand : LeadingHand
{
    private const float Pastime = 12;

    /// <summary>Buttons. The first that a finger reaches counts.</summary>
    internal List<SceneObject> _ways = [];
    private float _pause;
    private WishDragController? _drags;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        _drags = WishDragController.Instance.Alive();
        if (_drags is not null)
            _drags.OnDragEnded += HandlePlayed;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        _pause += Clock.Delta;
    }

    protected override void OnDestroyed()
    {
        if (_drags is not null)
            _drags.OnDragEnded -= HandlePlayed;
    }

    /// <summary>Taps on the lawn don't keep it away, but a game that is played does: there is no way out in sight.</summary>
    internal override IEnumerable<HandStep> FindSteps()
    {
        SceneObject? way = _ways.Find(InterfacePlaces.IsReachable) ?? FindClose();
        if (way is null)
            _pause = 0;
        return _pause > Pastime ? [new(way)] : [];
    }

    private void HandlePlayed(LocationPerson person, Collider[] hits, WishDragZone? zone) => _pause = 0;
}
