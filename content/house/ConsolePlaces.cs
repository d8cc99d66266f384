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
    /// The left one of the two cells that a console covers. Before it there is room for whoever plays. None of the first ones stands
    /// in a door or takes people who are led to something else; the last ones are for full rooms, and where older saved games have it.
    /// </summary>
    public static readonly Dictionary<RoomType, (int X, int Y)[]> All = new()
    {
        [RoomType.Hall] = [(15, 18), (14, 16), (20, 18), (21, 15), (17, 19)],
        [RoomType.Kitchen] = [(11, 4), (10, 3), (9, 0), (11, 3), (8, 6), (10, 6), (9, 5)],
        [RoomType.QXRoom] = [(17, 0), (21, 5), (21, 4), (20, 5), (21, 0)],
        [RoomType.Bathroom] = [(5, 14), (6, 16), (2, 13), (4, 15), (4, 13), (6, 12)],
        [RoomType.BedroomParents] = [(6, 18), (7, 22), (0, 25), (2, 26), (4, 18), (7, 24)],
        [RoomType.YelvaBedroom] = [(7, 28), (7, 34), (6, 33), (7, 30), (0, 34), (4, 33)],
        [RoomType.Hallway] = [(23, 7), (23, 6), (24, 7), (23, 5), (25, 6), (26, 5), (28, 3), (24, 4)],
        [RoomType.DraffRoom] = [(33, 6), (34, 6), (36, 0), (37, 4), (35, 6), (33, 4)],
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
