/*
 * Builds the story mission with id 1, in which Mama and Papa walk from the garden path into the
 * hallway. The Arrival template sets out a start and an end for each of them and two places for
 * the view, then gives them to MissionHouseIntro.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Mama and Papa come up the garden path, see their new house and walk in.</summary>
internal static class HouseArrival
{
    private const float View = 8;

    /// <summary>From the path into the hallway, at a stroll.</summary>
    private const float WayTime = 5;

    public static readonly Asset<MissionSO> Mission = new("Missions/HouseArrival", static () => new MissionSO
    {
        name = "HouseArrival", _indexIdSO = 1, _roomType = RoomType.Hallway, _missionBase = Arrival, _uIMissionsPanelItemBase = MissionCard.For("front-door", coins: 0),
    });

    private static readonly Template<MissionBase> Arrival = new("Missions/HouseArrival/Arrival", static () =>
    {
        SceneObject papa = StoryPlaces.At("Papa", 28.7f, 13.6f), mama = StoryPlaces.At("Mama", 27.5f, 15);
        SceneObject papaInside = StoryPlaces.At("Papa inside", 28.7f, 5), mamaInside = StoryPlaces.At("Mama inside", 27.4f, 7.2f);
        // A plain place is enough here, as _camStartPos takes the object itself; _camPos takes a
        // CamParam, which only View adds.
        SceneObject outside = StoryPlaces.At("View outside", 27, 12);
        SceneObject inside = StoryPlaces.View("View inside", 22.5f, 9.5f, View);
        return new SceneObject("Arrival")
        {
            Components =
            {
                new MissionHouseIntro
                {
                    // Both get the same time for unequal ways, 8.6 cells for Papa and about 7.8
                    // for Mama in a straight line, so moving a place also changes somebody's pace.
                    _priority = -1, _papaPos = papa, _mamaPos = mama, _papaWayPoint = papaInside, _mamaWayPoint = mamaInside,
                    _papaWayTime = WayTime, _mamaWayTime = WayTime, _camStartPos = outside, _camPos = inside.Get<CamParam>()!,
                },
            },
            Children = { papa, mama, papaInside, mamaInside, outside, inside },
        };
    });

    public static Resource[] All => [Mission, Arrival];
}
