using Leaflock.Game;
using Leaflock.Game.AB_Console;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The consoles that wait for the first furnished rooms, and where they can stand there.</summary>
internal static class ConsolePlaces
{
    /// <summary>In this order the family gets them.</summary>
    private static readonly Thing[] _consoles = [Thing.ConsoleIsland, Thing.ConsoleGolf];

    /// <summary>The left one of the two cells that a console covers. Before it there is room for whoever plays, none of them stands in a door or before the circle of a first thing.</summary>
    public static readonly Dictionary<RoomType, (int X, int Y)[]> All = new()
    {
        [RoomType.Hall] = [(20, 18), (21, 15), (17, 19)],
        [RoomType.Kitchen] = [(9, 0), (11, 3), (10, 6)],
        [RoomType.QXRoom] = [(17, 0), (20, 5), (21, 0)],
        [RoomType.Bathroom] = [(4, 15), (6, 16), (2, 13)],
        [RoomType.BedroomParents] = [(6, 18), (0, 25), (2, 26)],
        [RoomType.YelvaBedroom] = [(7, 30), (0, 34), (4, 33)],
        [RoomType.Hallway] = [(23, 5), (25, 6), (24, 7)],
        [RoomType.DraffRoom] = [(36, 0), (37, 4), (35, 6)],
    };

    /// <summary>For a house that has its floors.</summary>
    public static void Join(SceneObject scene)
    {
        SceneObject places = new("Consoles");
        ConsoleControllerABTest work = new();
        places.Components.Add(work);
        List<GridArea> floors = scene.GetAllBelow<GridArea>(alsoInactive: true);
        foreach ((RoomType room, _) in HouseRooms.InOrder)
        {
            SceneObject[] spots = [.. All[room].Select(static spot => new SceneObject("Spot") { Place = FurniturePlan.Stand(Thing.ConsoleIsland, spot.X, spot.Y).Pivot })];
            RoomHolderPosition holder = new() { roomType = room, roomPositions = [.. spots], gridAreaRoom = floors.First(floor => floor.Owner.Name == $"Floor {room}") };
            SceneObject made = new($"Consoles of {room}") { Components = { holder } };
            foreach (SceneObject spot in spots)
                made.Children.Add(spot);
            places.Children.Add(made);
            work.roomHolderPositions.Add(holder);
        }

        foreach (Thing thing in _consoles)
        {
            SceneObject console = ThingMaker.Make(Catalogue.Of(thing));
            console.Active = false;
            places.Children.Add(console);
            work.consoles.Add(console.Get<Game.AB_Console.Console>()!);
        }

        scene.Children.Add(places);
    }
}
