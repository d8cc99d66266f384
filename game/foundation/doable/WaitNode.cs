namespace Leaflock.Game.Pallumera.Doable;

/// <summary>Lets some time pass.</summary>
public class WaitNode : DoableNode
{
    /// <summary>Takes no notice of the time scale.</summary>
    internal bool _useRealtime;
    private Routine? _routine;

    // The routine itself ends with its object.
    protected override void OnDisabled() => _routine = null;

    public override void Do()
    {
        Stop(_routine);
        _routine = Run(DelayRoutine(OnComplete, _time, _useRealtime));
    }

    public override bool Cancel(bool recoursively)
    {
        if (_routine is null)
            return CancelNext(recoursively);

        Stop(_routine);
        _routine = null;
        return true;
    }

    public override void OnComplete()
    {
        _routine = null;
        base.OnComplete();
    }
}
