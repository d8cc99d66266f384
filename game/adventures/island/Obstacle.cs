namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>Whoever runs into it stands still for a moment, and the river with him.</summary>
public sealed class Obstacle : Component
{
    internal ItemCollisionResolver collisionResolver = null!;
    internal float slowDownDuration = 0.6f;

    protected override void OnConfigure() => collisionResolver ??= Owner.Get<ItemCollisionResolver>()!;

    protected override void OnFirstFrame()
    {
        collisionResolver.onCollision += SlowDownMovement;
        if (IslandWayContainer.Instance is { MayGoOn: true } run)
            run.PlayerView.StartMovement();
    }

    protected override void OnDestroyed() => collisionResolver.onCollision -= SlowDownMovement;

    public void SlowDownMovement(ItemCollisionResolver resolver)
    {
        if (IslandWayContainer.Instance is not { } run)
            return;

        run.PlayerView.HitObstacle();

        // The run's own: an obstacle may go before its time is over.
        run.SlowDown(slowDownDuration);
    }
}
