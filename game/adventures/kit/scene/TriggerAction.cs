namespace Leaflock.Game;

/// <summary>Tells somebody else what touches this.</summary>
public sealed class TriggerAction : Component
{
    public Action<Collider>? triggerEnterCallback;

    protected override void OnTriggerEnter(Collider other) => triggerEnterCallback?.Invoke(other);
}
