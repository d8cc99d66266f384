/*
 * Finds the drag zone and the wish among the preloaded objects and keeps them for the derived
 * missions, which decide when to register the zone, listen to the wish and pay. InitPreloads has
 * to run first, as both fields stay null until then.
 */
namespace Leaflock.Game;

/// <summary>A mission that brings its own activity and circle into the room.</summary>
public abstract class PreloadedWishMission : MissionBase
{
    private protected WishDragZone? _wishDragZone;
    private protected WishBase? _wishBase;
    private protected LocationPerson? _character;

    public override void InitPreloads(List<SceneObject>? preloads)
    {
        base.InitPreloads(preloads);
        foreach (SceneObject thing in preloads ?? [])
        {
            if (thing.Get<WishDragZoneHolder>()?.WishDragZone is { } zone)
                TakeZone(zone);
            // An object without a wish leaves the earlier find in place; of several wishes the
            // last one counts.
            _wishBase = thing.Get<WishBase>() ?? _wishBase;
        }

        if (_wishBase is not null)
            Owner.Name = $"MisWish_[{_wishBase.Owner.Name}]";
    }

    protected override bool CanBeStartedLogic(out string reason)
    {
        reason = "OK";
        return true;
    }

    /// <summary>
    /// Called once per zone found; this version keeps the last.
    /// </summary>
    private protected virtual void TakeZone(WishDragZone zone) => _wishDragZone = zone;

    private protected void Register() => WishDragController.Instance.Alive()?.AddRegisterZone(_wishDragZone);

    private protected void Unregister()
    {
        if (_wishDragZone.IsAlive())
            WishDragController.Instance.Alive()?.RemoveUnregisterZone(_wishDragZone);
    }

    private protected static void Pay(SceneObject? at)
    {
        if (at.IsAlive())
            CoinsController.Instance.Alive()?.SpawnCoins(at.Place, Buffer.CoinsRewardAmountForPassedMission, immediatelyPickUp: false);
    }
}
