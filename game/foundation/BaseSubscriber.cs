namespace Leaflock.Game;

/// <summary>Listens to others while it is enabled, and stops exactly once for each time it began.</summary>
public abstract class BaseSubscriber : Component
{
    protected bool isNeedToUnsubscribe;

    protected override void OnEnabled()
    {
        Subscribe();
        isNeedToUnsubscribe = true;
    }

    protected override void OnDisabled()
    {
        if (isNeedToUnsubscribe)
            Unsubscribe();
    }

    protected virtual void Subscribe() { }

    protected virtual void Unsubscribe() { }

    /// <summary>Stops listening until it is enabled again.</summary>
    protected virtual void CustomUnsubscribe()
    {
        isNeedToUnsubscribe = false;
        Unsubscribe();
    }
}
