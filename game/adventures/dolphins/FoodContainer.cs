/*
 * Lets a piece of food follow the finger that took it and offers it to a dolphin when that finger
 * lets go. Pointer events set picked, OnFrame moves and tilts the food while it is set, and the
 * triggers keep currentDolphin up to date. On release TryGiveIt asks that dolphin; either way the
 * food ends at returnPoint, hidden and ready to be picked again.
 */
using System.Numerics;

namespace Leaflock.Game.Dolphins;

/// <summary>Food in the player's hand: out of its bowl, to a dolphin, or back.</summary>
public sealed class FoodContainer : Component, IPointerDown, IPointerUp
{
    private const float WayBack = 0.15f, MostTilt = 25, TiltBySpeed = 4, Calming = 10;

    internal FoodType foodType;
    internal bool canBePicked = true;
    internal bool picked;
    internal SceneObject returnPoint = null!;
    internal Dolphin? currentDolphin;
    private Sprite icon = null!;
    private Pointer? _finger;

    public event Action<FoodType>? OnPick;
    public event Action<FoodType>? OnPickDown;

    public enum FoodType { fish = 0, shrimp = 1, seaweed = 2, squids = 3 }

    protected override void OnInitialized()
    {
        icon = Owner.Get<Sprite>()!;
        icon.Enabled = false;
    }

    protected override void OnFrame()
    {
        // Not in the physics steps, between which it would lag behind the finger; but like them it rests during a pause.
        if (!picked || Clock.Delta == 0)
            return;

        // Shown only here, in the same step that puts it under the finger, so that it isn't seen
        // at its old place first.
        icon.Enabled = true;
        Vector2 place = _finger!.World;
        float speed = (place.X - Owner.Place.X) / Clock.Delta;
        Owner.Place = place;
        // Leans against the movement: at 5 units a second to the right it aims for -20 degrees,
        // and from 6.25 on it stays at -25.
        float tilt = Math.Clamp(-speed * TiltBySpeed, -MostTilt, MostTilt);
        // Covers a part of the remaining angle, a sixth in a frame of 1/60 second. The limit of 1
        // keeps a frame longer than 0.1 second from overshooting.
        Owner.Angle += (tilt - Owner.Angle) * Math.Min(1, Calming * Clock.Delta);
    }

    /// <summary>Between two dolphins it belongs to the nearer one.</summary>
    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Owner.GetAbove<Dolphin>() is { } dolphin && (currentDolphin is null || DistanceTo(dolphin) < DistanceTo(currentDolphin)))
            currentDolphin = dolphin;
    }

    /// <summary>
    /// Asked again during the stay, because the nearer dolphin can change while the food touches
    /// both.
    /// </summary>
    protected override void OnTriggerStay(Collider other) => OnTriggerEnter(other);

    protected override void OnTriggerExit(Collider other)
    {
        // Leaving the farther of two dolphins keeps the nearer one.
        if (other.Owner.GetAbove<Dolphin>() == currentDolphin)
            currentDolphin = null;
    }

    protected override void OnDisabled() => picked = false;

    public void OnPointerDown(Pointer pointer)
    {
        if (!canBePicked || picked)
            return;

        _finger = pointer;
        OnPick?.Invoke(foodType);
        picked = true;
    }

    public void OnPointerUp(Pointer pointer)
    {
        // Another finger's release doesn't drop the food.
        if (!canBePicked || !picked || pointer != _finger)
            return;

        // Cleared before the event, since the scene's listener reads picked to see what is still
        // carried.
        picked = false;
        OnPickDown?.Invoke(foodType);
        TryGiveIt();
    }

    public void TryGiveIt()
    {
        if (currentDolphin.IsAlive() && currentDolphin.TryGetFood(foodType))
        {
            Owner.Place = returnPoint.Place;
            PutAway();
            return;
        }

        // Can't be taken on its way back; PutAway allows it again.
        canBePicked = false;
        Owner.MoveTo(returnPoint.Place, WayBack).Eased(Ease.Linear).OnComplete(PutAway);
    }

    private void PutAway()
    {
        icon.Enabled = false;
        Owner.Angle = 0;
        canBePicked = true;
    }

    private float DistanceTo(Dolphin dolphin) => Vector2.DistanceSquared(Owner.Place, dolphin.Owner.Place);
}
