using System.Numerics;
using Leaflock.Game.Scripts.AB_FurnitureTarget;

namespace Leaflock.Game.AB_Console;

/// <summary>
/// For each room that has all its furniture the family gets a game console, which stands there from then on. Rooms tell it
/// each time the house opens, and that is also when consoles come back.
/// </summary>
public sealed class ConsoleControllerABTest : Component
{
    private const int HasConsoles = 2;
    private const float Delay = 2;

    internal List<Console> consoles = [];

    /// <summary>For authors only.</summary>
    internal SceneObject? furniturePanelsHolder;
    internal List<RoomHolderPosition> roomHolderPositions = [];
    internal RoomType currentRoomType;
    internal Console? currentConsole;

    protected override void OnInitialized()
    {
        foreach (Console console in consoles)
        {
            console.Owner.Active = false;
            console.ProductGO.MakeWay = () => SendAway(console);
        }

        // Whoever plays on a console comes back here, whatever he left before he came home.
        Buffer.LastGameScene = Scenes.HouseInside;
    }

    protected override void OnEnabled() => UIPanelFurnitureBase.OnStateCompletedAllFurniture += HandleFurnished;

    protected override void OnDisabled() => UIPanelFurnitureBase.OnStateCompletedAllFurniture -= HandleFurnished;

    private void HandleFurnished(RoomType room) => this.DelayedCall(Delay, () => TryShowConsole(room));

    /// <summary>All in one step: of several rooms that tell at once, the next one finds this console placed.</summary>
    private void TryShowConsole(RoomType room)
    {
        if (GameRemoteConfig.GetValue(ConfigKey.AB_console) != HasConsoles || consoles.Find(static console => !console.IsPlaced) is not { } next)
            return;

        (currentRoomType, currentConsole) = (room, next);
        next.Owner.Active = true;
        bool isPlaced = Prefs.GetInt(next.ConsolePlaced_KEY) == 1 && TryRestore(next)
            || TryPlace(next, roomHolderPositions.Where(holder => holder.RoomType == room))
            || TryPlace(next, roomHolderPositions);
        if (!isPlaced)
            Hide(next);
    }

    /// <summary>Where it was, whatever stands beside it by now.</summary>
    private bool TryRestore(Console console)
    {
        console.LoadSettings();
        ProductParamSE record = console.ProductGO.ProductParamSE;
        return roomHolderPositions.Find(holder => holder.RoomType == record.roomType) is { } room && TryPlace(console, room, record.position);
    }

    private static bool TryPlace(Console console, IEnumerable<RoomHolderPosition> rooms) =>
        rooms.Any(room => TryPlace(console, room, room.RoomPositions.Select(static spot => spot.Place)));

    /// <summary>Of several good ones the first.</summary>
    private static bool TryPlace(Console console, RoomHolderPosition room, IEnumerable<Vector2> places) =>
        places.OrderBy(place => CountFaults(console, place)).Any(place => TryPlace(console, room, place));

    private static bool TryPlace(Console console, RoomHolderPosition room, Vector2 place)
    {
        console.Owner.Position = new Vector3(place, 0);
        if (!console.ProductGridPlacer.TryForcePlace(room.GridArea))
            return false;

        console.SetPlaced();
        console.Owner.Get<ProductOnItsWay>()?.SettleAnew(); // somebody may stand there
        return true;
    }

    /// <summary>
    /// Sides of it that things hide, sides of things that it hides, and circles at its own or out of sight: it would catch people
    /// who are meant for them.
    /// </summary>
    private static int CountFaults(Console console, Vector2 place)
    {
        console.Owner.Position = new Vector3(place, 0);
        Collider shape = console.Owner.Get<Collider>()!;
        Vector2 own = console.WishDragZone.Owner.Place;
        int faults = 0;
        foreach (ProductGO thing in RoomDecorController.Instance.Alive()?.ProductGOs ?? [])
            if (thing.IsAlive() && thing != console.ProductGO && thing.Owner.Get<Collider>() is { } other)
            {
                if (thing.Owner.Place.Y > place.Y)
                    faults += CountHidden(other, shape);
                else if (thing.ProductGridPlacer?.ProductGrid is not { _isCarpet: true })
                    faults += CountHidden(shape, other) + (other.Contains(own) ? 1 : 0);
            }

        return faults + (WishDragController.Instance.Alive()?.WishDragZones.Count(circle =>
            circle.IsAlive() && circle != console.WishDragZone && circle.Owner.IsActive
            && (shape.Contains(circle.Owner.Place) || Vector2.Distance(circle.Owner.Place, own) < FreePlaces.Apart)) ?? 0);
    }

    /// <summary>Both sides, one or none.</summary>
    private static int CountHidden(Collider thing, Collider front)
    {
        Vector2 aside = new(thing.Bounds.Width / 4, 0);
        return (front.Contains(thing.Center - aside) ? 1 : 0) + (front.Contains(thing.Center + aside) ? 1 : 0);
    }

    /// <summary>What needs its cells may need more of that room.</summary>
    private void SendAway(Console console)
    {
        RoomType left = console.ProductGO.ProductParamSE.roomType;
        GridAreas.Instance.Alive()?.Free(console.ProductGO);
        if (!TryPlace(console, roomHolderPositions.Where(holder => holder.RoomType != left)))
            Hide(console);
    }

    /// <summary>It comes back as soon as there is room: at the latest when the house opens again.</summary>
    private static void Hide(Console console)
    {
        Log.Write($"{console.Owner.Name} found no place");
        (console.isPlaced, console.Owner.Active) = (false, false);
    }
}
