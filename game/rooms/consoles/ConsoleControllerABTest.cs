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
            || TryPlace(next, roomHolderPositions.Where(holder => holder.RoomType == room), mustBeGood: true)
            || TryPlace(next, roomHolderPositions.Where(holder => holder.RoomType == room))
            || TryPlace(next, roomHolderPositions);
        if (!isPlaced)
            Hide(next);
    }

    private bool TryRestore(Console console)
    {
        console.LoadSettings();
        ProductParamSE record = console.ProductGO.ProductParamSE;
        return roomHolderPositions.Find(holder => holder.RoomType == record.roomType) is { } room && TryPlace(console, room, record.position);
    }

    /// <param name="mustBeGood">Not behind the wardrobe that has just been put up, nor where it catches people who are meant for something behind it.</param>
    private static bool TryPlace(Console console, IEnumerable<RoomHolderPosition> rooms, bool mustBeGood = false)
    {
        foreach (RoomHolderPosition room in rooms)
            foreach (SceneObject spot in room.RoomPositions)
                if (!(mustBeGood && (IsHidden(console, spot.Place) || HidesCircle(console, spot.Place))) && TryPlace(console, room, spot.Place))
                    return true;
        return false;
    }

    private static bool TryPlace(Console console, RoomHolderPosition room, Vector2 place)
    {
        console.Owner.Position = new Vector3(place, 0);
        if (!console.ProductGridPlacer.TryForcePlace(room.GridArea))
            return false;

        console.SetPlaced();
        return true;
    }

    private static bool IsHidden(Console console, Vector2 place)
    {
        console.Owner.Position = new Vector3(place, 0);
        Vector2 middle = console.ProductGO.MainSprite!.Bounds.Center;
        return RoomDecorController.Instance.Alive() is { } house && house.ProductGOs.Any(thing =>
            thing.IsAlive() && thing != console.ProductGO && thing.Owner.Place.Y < place.Y && thing.MainSprite?.Bounds.Contains(middle) == true);
    }

    private static bool HidesCircle(Console console, Vector2 place)
    {
        console.Owner.Position = new Vector3(place, 0);
        return console.Owner.Get<Collider>() is { } shape && WishDragController.Instance.Alive() is { } house && house.WishDragZones.Any(circle =>
            circle.IsAlive() && circle != console.WishDragZone && circle.Owner.IsActive && shape.Contains(circle.Owner.Place));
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
