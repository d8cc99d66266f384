using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Whom the player brings onto the garden steps is in the garden, and whom he brings onto the mat there is at home again.</summary>
internal static class GardenWay
{
    private const float DoorHeight = 4, BelowPorch = 3.1f;

    /// <summary>Only the lower steps: one can stand at the top and look out. Before free play nobody leaves.</summary>
    public static SceneObject Steps()
    {
        SceneObject steps = Exit(Scenes.OutDoors, (11, 22.5f, 3, 1.5f), beside: (12.5f, 20.5f), picture: [(11, 21, 0), (14, 21, 0), (14, 24, 0), (11, 24, 0)]);
        steps.Add(new ComesWithFreePlay());
        return steps;
    }

    /// <summary>A tap on it or on the door behind it leads home too, also while nobody is chosen.</summary>
    public static SceneObject Mat()
    {
        SceneObject mat = Exit(Scenes.HouseInside, (12, 0, 2, 1), beside: (13, 2.8f), picture: [(11, 0, DoorHeight), (14.2f, 0, DoorHeight), (14.2f, 0, 0), (11, 0, 0)]);
        PolygonCollider felt = Drawn(mat.Place, (11.9f, 0, BelowPorch), (14.1f, 0, BelowPorch), (14.1f, 0, 0), (14, 1, 0), (12, 1, 0), (11.9f, 0, 0));
        mat.Children.Add(new SceneObject { Components = { felt, new InputListener(), new GoToButton { _sceneTarget = Scenes.HouseInside } } });
        return mat;
    }

    private static SceneObject Exit(Scenes scene, (float X, float Y, float Wide, float Deep) area, (float X, float Y) beside, (float X, float Y, float Z)[] picture)
    {
        Vector2 middle = HousePlan.ToWorld(area.X + area.Wide / 2, area.Y + area.Deep / 2);
        SceneObject place = new("Beside") { Place = HousePlan.ToWorld(beside.X, beside.Y) - middle };

        // Off, they only measure: no finger feels them.
        PolygonCollider floor = new() { IsTrigger = true, Enabled = false, Outline = [.. Corners(area).Select(corner => corner - middle)] };
        PolygonCollider drawn = Drawn(middle, picture);
        drawn.Enabled = false;
        return new SceneObject($"Way to {scene}", middle.X, middle.Y)
        {
            Components =
            {
                floor, drawn, new ThingSounds { _sounds = ThingVoices.All["garden-door"] },
                new WishExit { _scene = scene, _beside = place, _area = floor, _picture = drawn },
            },
            Children = { place },
        };
    }

    private static PolygonCollider Drawn(Vector2 middle, params (float X, float Y, float Z)[] corners) =>
        new() { IsTrigger = true, Outline = [.. corners.Select(corner => HousePlan.ToWorld(corner.X, corner.Y, corner.Z) - middle)] };

    private static Vector2[] Corners((float X, float Y, float Wide, float Deep) area) =>
    [
        HousePlan.ToWorld(area.X, area.Y), HousePlan.ToWorld(area.X + area.Wide, area.Y),
        HousePlan.ToWorld(area.X + area.Wide, area.Y + area.Deep), HousePlan.ToWorld(area.X, area.Y + area.Deep),
    ];
}
