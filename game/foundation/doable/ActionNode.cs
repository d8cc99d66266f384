namespace Leaflock.Game.Pallumera.Doable;

/// <summary>Does something after a time; by then the next node has begun.</summary>
public sealed class ActionNode : WaitNode
{
    internal Action? _action;

    public override void OnComplete()
    {
        base.OnComplete();
        _action?.Invoke();
    }
}
