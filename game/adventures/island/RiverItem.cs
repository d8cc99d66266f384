/*
 * Carries one floating thing through its turn on the river. Initialize puts it on the river with a
 * place to vanish at, a drawing order and a random speed; each frame then moves it along X until
 * it passes that place and Hide switches it off. A collision plays the animation, whose end also
 * leads to Hide, so every turn closes the same way.
 */
using System.Numerics;

namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>Something that floats down the river until it is out of sight, and waits there for its next turn.</summary>
public class RiverItem : Component
{
    internal ItemCollisionResolver collisionResolver = null!;
    internal SortingGroup sorter = null!;
    internal Animation anim = null!;
    internal float minMovementSpeed, maxMovementSpeed;
    internal float movementSpeed;
    internal Vector2 hidePoint;

    /// <summary>On the river.</summary>
    public bool IsSummoned { get; protected set; }

    protected override void OnConfigure()
    {
        collisionResolver ??= Owner.Get<ItemCollisionResolver>()!;
        sorter ??= Owner.GetBelow<SortingGroup>()!;
        anim ??= Owner.Get<Animation>()!;
    }

    protected override void OnFirstFrame()
    {
        collisionResolver.onCollision += ProceedCollision;
        anim.onAnimationFinished += Hide;
    }

    protected override void OnFrame()
    {
        if (!IsSummoned)
            return;

        // Without an IslandWayContainer the multiplier counts as 1. Speed -2 with multiplier 1.5
        // and a frame of 0.02 s moves it by -0.06.
        float speed = movementSpeed * (IslandWayContainer.Instance?.MovementMultiplier ?? 1);
        Owner.LocalPlace += new Vector2(speed * Clock.Delta, 0);
        // The test looks to the left only, so it takes a negative speed to get there.
        if (Owner.Place.X < hidePoint.X)
            Hide();
    }

    protected override void OnDestroyed()
    {
        collisionResolver.onCollision -= ProceedCollision;
        anim.onAnimationFinished -= Hide;
    }

    public virtual void Initialize(int sortingOrder, Vector2 hidePoint)
    {
        IsSummoned = true;
        this.hidePoint = hidePoint;
        anim.ResetAnimation();
        sorter.Order = sortingOrder;
        // Undoes the shrinking that Dive leaves behind.
        sorter.Owner.LocalScale = Vector3.One;
        movementSpeed = Dice.Range(minMovementSpeed, maxMovementSpeed);
    }

    public virtual void ProceedCollision(ItemCollisionResolver resolver) => anim.Play();

    /// <summary>Makes room for somebody larger.</summary>
    public void Dive()
    {
        // Off before the shrinking starts, so nothing hits it during those 0.4 seconds.
        collisionResolver.collider.Enabled = false;
        sorter.Owner.ScaleTo(0, 0.4f).Eased(Ease.BackIn).OnComplete(Hide);
    }

    public virtual void Hide()
    {
        IsSummoned = false;
        Owner.Active = false;
    }
}
