using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Whom the player brings onto the garden steps is in the garden, and whom he brings onto the mat there is at home again.</summary>
internal static class GardenWay
{
    /// <summary>Only the lower steps: one can stand at the top and look out. Before free play nobody leaves.</summary>
    public static SceneObject Steps()
    {
        SceneObject steps = Exit(Scenes.OutDoors, (11, 22.5f, 3, 1.5f), beside: (12.5f, 20.5f));
        steps.Add(new ComesWithFreePlay());
        return steps;
    }

    public static SceneObject Mat() => Exit(Scenes.HouseInside, (12, 0, 2, 1), beside: (13, 2.8f));

    private static SceneObject Exit(Scenes scene, (float X, float Y, float Wide, float Deep) area, (float X, float Y) beside)
    {
        Vector2 middle = HousePlan.ToWorld(area.X + area.Wide / 2, area.Y + area.Deep / 2);
        SceneObject place = new("Beside") { Place = HousePlan.ToWorld(beside.X, beside.Y) - middle };
        return new SceneObject($"Way to {scene}", middle.X, middle.Y)
        {
            Components =
            {
                // Off, it only measures: no finger feels it.
                new PolygonCollider { IsTrigger = true, Enabled = false, Outline = [.. Corners(area).Select(corner => corner - middle)] },
                new ThingSounds { _sounds = ThingVoices.All["garden-door"] },
                new WishExit { _scene = scene, _beside = place },
            },
            Children = { place },
        };
    }

    private static Vector2[] Corners((float X, float Y, float Wide, float Deep) area) =>
    [
        HousePlan.ToWorld(area.X, area.Y), HousePlan.ToWorld(area.X + area.Wide, area.Y),
        HousePlan.ToWorld(area.X + area.Wide, area.Y + area.Deep), HousePlan.ToWorld(area.X, area.Y + area.Deep),
    ];
}
