/*
 * Builds a small house from the plan's floors, walls and partitions, with three pieces of
 * furniture of its own in place of the real furnishing. One point of the plan sets the camera, its
 * bounds and the lawn. The family is Mama alone, and a last object carries the controllers for
 * wishes and coins.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>A few pieces in the living room, and Mama: it looks the same however the real house is furnished.</summary>
internal static class LittleHouse
{
    private static readonly PlanPiece[] _furniture =
        [FurniturePlan.Stand(Thing.ArmchairCoral, 13, 9), FurniturePlan.Stand(Thing.SofaLagoon, 19, 9), FurniturePlan.Stand(Thing.ToyBox, 21, 16)];

    public static readonly Template<SceneObject> Template = new("Scenes/LittleHouse", static () =>
    {
        // Plan coordinates turned into world ones. Camera, bounds and lawn share this point, so
        // moving it moves them together.
        Vector2 view = HousePlan.ToWorld(18, 12);
        SceneObject house = new("LittleHouse")
        {
            Children =
            {
                SceneParts.PushedCamera(view, 4, Rect.Around(view, new Vector2(30, 20))),
                SceneParts.Depth(), SceneParts.Touches(), Effects.Player(), SceneParts.Lawn(view),
            },
        };
        // House and furniture are the same kind of plan piece, so a single loop builds them all,
        // the furniture last.
        foreach (PlanPiece piece in (PlanPiece[])[.. HousePlan.Floors, .. HousePlan.Walls, .. HousePlan.Partitions, .. _furniture])
            house.Children.Add(HouseInside.Piece(piece));
        house.Children.Add(HouseFloor.Rooms());
        house.Children.Add(HouseFamily.Build([(CharacterType.Mama, 16, 13, true)]));
        house.Children.Add(new("Life") { Components = { new WishDragController(), new WishWaypointLauncher(), new CoinsController() } });
        return house;
    });
}
