namespace Leaflock.Game;

/// <summary>Passes the touches of its collider on, so that an event of a derived class may bear the hook's own name.</summary>
public abstract class TriggerListener : Component
{
    protected sealed override void OnTriggerEnter(Collider other) => Entered(other);

    protected sealed override void OnTriggerExit(Collider other) => Left(other);

    protected abstract void Entered(Collider other);

    protected abstract void Left(Collider other);
}
