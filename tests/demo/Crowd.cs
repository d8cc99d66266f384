using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The house with somebody on every side of its furniture and low walls: whoever stands behind must be covered.</summary>
internal static class Crowd
{
    public static readonly (float X, float Y)[] Places =
    [
        (6.5f, 3.6f), (8.5f, 5), (6.5f, 6.6f), (4.5f, 5.5f), (1, 2.6f), // table and fridge
        (4, 8.5f), (4, 9.6f), (12.5f, 5), (13.6f, 5), (22.5f, 6), (23.6f, 5), // low walls
        (14, 11.5f), (15.6f, 10.6f), (10.5f, 11), (8.4f, 10.6f), // armchair and shelf
        (10.6f, 16.5f), (8.5f, 16), (9.5f, 14.5f), (9.5f, 18.6f), // television
        (21, 8.5f), (21, 11.6f), (18.5f, 10), (23.6f, 10), // sofa
        (24, 16.5f), (24, 18.6f), (28, 8.5f), (28, 9.8f), // toy box and front door
    ];

    public static readonly Template<SceneObject> Template = new("Scenes/Crowd", static () =>
    {
        SceneObject house = new("Crowd") { Children = { SceneParts.PushedCamera(new Vector2(1.2f, -4.6f), 7, new Rect(-23, -18, 46, 27)), SceneParts.Depth() } };
        foreach (PlanPiece piece in HousePlan.All)
            house.Children.Add(HouseInside.Piece(piece));
        for (int i = 0; i < Places.Length; i++)
            house.Children.Add(Person(i, HousePlan.ToWorld(Places[i].X, Places[i].Y)));
        return house;
    });

    public static SceneObject Person(int number, Vector2 place) => new($"Person {number}", place.X, place.Y)
    {
        Components =
        {
            new Figure { Rig = new Rig(People.Rig, People.Rig.People.ElementAt(number % People.Rig.People.Count)) },
            new SortingGroup(),
            new IsoSpriteSorting { isMovable = true },
        },
    };
}
