using System.Numerics;
using Leaflock.Game.TaviOsko.Pirates.IslandWay;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Where everything on the river lies, in units of the world.</summary>
internal static class IslandPlaces
{
    /// <summary>The raft looks far to both sides before it changes lanes, so all is built that much larger than it is drawn.</summary>
    public const float Scale = 2.5f;

    public const float CameraSize = 4 * Scale, RaftX = -8, Appear = 11 * Scale, Vanish = -11 * Scale;

    /// <summary>Only this is looked for before a change of lanes.</summary>
    public const string InTheWay = "River obstacle";

    private static readonly (float Y, float Size, int Order)[] _lanes =
        [(-0.42f, 0.78f, IslandScenery.Wave1 + 10), (-1.5f, 0.9f, IslandScenery.Wave2 + 10), (-2.85f, 1, IslandScenery.Wave3 + 10)];

    /// <summary>Top lane first.</summary>
    public static MoveLine[] Lanes(SceneObject scene) =>
    [
        .. _lanes.Select((lane, i) =>
        {
            SceneObject start = new($"Lane {i + 1}", Appear, lane.Y * Scale);
            scene.Children.Add(start);
            return new MoveLine { spawnPoint = start, scale = lane.Size * Scale, sortingOrder = lane.Order };
        }),
    ];
}
