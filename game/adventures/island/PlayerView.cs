namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>The raft as the river meets it, and the scenery that stands still with it.</summary>
public sealed class PlayerView : Component
{
    internal Animation hitAnimation = null!;
    internal BackgroundMover[] onjectsMovers = [];
    internal ParalaxPlan[] paralaxPlans = [];
    internal Collider hitBox = null!;
    internal PlayerMovement playerMovement = null!;
    internal float stopDelay = 3;

    public event Action? OnHit;

    public bool CanHit { get; set; }

    public void HitObstacle()
    {
        if (!CanHit)
            return;

        OnHit?.Invoke();
        hitAnimation.Play();
    }

    public void StartMovement() => Switch(true);

    public void StopMovement() => Switch(false);

    /// <summary>The scenery slows down and stays so.</summary>
    public void DelayStop()
    {
        foreach (BackgroundMover layer in onjectsMovers)
            layer.ProccesStop(stopDelay);
        foreach (ParalaxPlan plane in paralaxPlans)
            plane.ProccesStop(stopDelay);
    }

    /// <summary>Whether the river can touch the raft.</summary>
    public void Fantom(bool isSolid) => hitBox.Enabled = isSolid;

    private void Switch(bool moves)
    {
        playerMovement.Active = moves;
        foreach (BackgroundMover layer in onjectsMovers)
            layer.CanMove = moves;
        foreach (ParalaxPlan plane in paralaxPlans)
            plane.CanMove = moves;
    }
}
