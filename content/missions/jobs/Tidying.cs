/*
 * Builds two missions with no room, reward or panel card of their own, which show a tool in a
 * thought cloud and carry a list of jobs to lead to. Describe makes the mission and its wish, and
 * Thought draws what is in the cloud.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Somebody thinks of a tool, and walks towards one of the jobs that are left.</summary>
internal static class Tidying
{
    private const float ToolSize = 1.05f;

    public static readonly Asset<MissionSO> Broom = Describe(40, "WantsBroom", "tool-broom",
        static () => [KitchenCrumbs.Mission, BathroomPuddles.Mission, ParentsSheets.Mission, CotSheet.Mission, HallwayBoxes.Mission, HobbyBoxes.Mission]);

    public static readonly Asset<MissionSO> Hammer = Describe(41, "WantsHammer", "tool-hammer",
        static () => [BrokenShower.Mission, LeakingWasher.Mission, ParentsWall.Mission, LittleWall.Mission]);

    /// <summary>
    /// The jobs come as a function, so that their assets are read when the wish is built and not
    /// while this class sets its static fields.
    /// </summary>
    private static Asset<MissionSO> Describe(int id, string name, string tool, Func<List<MissionSO>> jobs) => new("Missions/" + name, () => new MissionSO
    {
        name = name, _indexIdSO = id,
        _missionBase = new Template<MissionBase>($"Missions/{name}/Wish", () => new SceneObject(name)
        {
            Components = { new MisForCharClearDirt { _priority = -1, _missonSOs = jobs(), _itemInCloud = Thought(tool) } },
        }),
    });

    private static Template<SceneObject> Thought(string tool) => new($"Missions/Thought of {tool}", () =>
    {
        Sprite picture = new("fx/" + tool);
        // The scaled middle is taken off the place, so that the picture's centre and not its
        // origin lies in the cloud's middle: a centre at x 0.2 moves it by -0.21.
        Vector2 middle = picture.LocalBounds.Center * ToolSize;
        return new SceneObject("Thought of " + tool) { Children = { new("Picture", -middle.X, -middle.Y) { LocalScale = new Vector3(ToolSize), Components = { picture } } } };
    });
}
