namespace Leaflock.Game;

/// <summary>Tells others what comes into its collider and what leaves it.</summary>
public sealed class TriggerObserver : TriggerListener
{
    public new event Action<Collider>? OnTriggerEnter;
    public new event Action<Collider>? OnTriggerExit;

    protected override void Entered(Collider other) => OnTriggerEnter?.Invoke(other);

    protected override void Left(Collider other) => OnTriggerExit?.Invoke(other);
}
