using Leaflock.Game;
using Leaflock.Game.AB_Console;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The consoles that wait for the first furnished rooms, and where they can stand there.</summary>
internal static class ConsolePlaces
{
    /// <summary>In this order the family gets them.</summary>
    private static readonly Thing[] _consoles = [Thing.ConsoleIsland, Thing.ConsoleGolf];

    /// <summary>
    /// The left one of the two cells that a console covers. Before it there is room for whoever plays. The first ones keep out of
    /// the doors and leave usual furniture in sight, with its people; the others are for full rooms, and where older saved games have it.
    /// </summary>
    public static readonly Dictionary<RoomType, (int X, int Y)[]> All = new()
    {
        [RoomType.Hall] = [(21, 19), (13, 14), (20, 18), (21, 15), (17, 19), (15, 18)],
        [RoomType.Kitchen] = [(11, 4), (9, 0), (11, 3), (8, 6), (10, 6), (9, 5)],
        [RoomType.QXRoom] = [(21, 3), (20, 2), (17, 0), (20, 5), (21, 0)],
        [RoomType.Bathroom] = [(2, 15), (4, 15), (6, 16), (2, 13), (4, 13), (6, 12)],
        [RoomType.BedroomParents] = [(4, 25), (6, 18), (0, 25), (2, 26), (4, 18), (7, 24)],
        [RoomType.YelvaBedroom] = [(6, 35), (7, 30), (0, 34), (4, 33), (6, 33)],
        [RoomType.Hallway] = [(27, 6), (26, 5), (23, 5), (25, 6), (24, 7), (28, 3), (24, 4)],
        [RoomType.DraffRoom] = [(33, 7), (36, 0), (37, 4), (35, 6), (33, 4)],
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
