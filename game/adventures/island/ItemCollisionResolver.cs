namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>Notices what touches a thing on the river: once, until it comes back.</summary>
public sealed class ItemCollisionResolver : Component
{
    internal Collider collider = null!;

    public event Action<ItemCollisionResolver>? onCollision;

    public void ResetCollider() => collider.Enabled = true;

    public void RegisterHit()
    {
        collider.Enabled = false;
        onCollision?.Invoke(this);
    }

    protected override void OnConfigure() => collider ??= Owner.Get<Collider>()!;

    protected override void OnEnabled() => ResetCollider();

    /// <summary>Two things that drift into each other don't count.</summary>
    protected override void OnTriggerEnter(Collider other)
    {
        if (collider.Enabled && other.Owner.Get<ItemCollisionResolver>() is null)
            RegisterHit();
    }
}
