/*
 * Builds the story mission in which the two boys come in from outside and go on to their room.
 * Mission is what the game lists, and its base is the Arrival template. That template sets out the
 * places and two views in cells, adds a burst of stars, and hands them all to one
 * QiXIncomeMission, which has FirstBoxes as the mission to be passed before.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The boys come home from Granny's, burst in and get their own room.</summary>
internal static class BoysArrival
{
    public static readonly Asset<MissionSO> Mission = new("Missions/BoysArrival", static () => new MissionSO
    {
        name = "BoysArrival", _indexIdSO = 8, _roomType = RoomType.QXRoom, _missionBase = Arrival, _uIMissionsPanelItemBase = MissionCard.For("front-door-open", coins: 0),
    });

    /// <summary>
    /// Mission stands above this field and reads it inside its lambda; read directly there, it
    /// would still be null, as static fields are set in the order of the text.
    /// </summary>
    private static readonly Template<MissionBase> Arrival = new("Missions/BoysArrival/Arrival", static () =>
    {
        SceneObject tavi = StoryPlaces.At("Tavi", 28.8f, 11), oskolan = StoryPlaces.At("Oskolan", 27.3f, 12);
        SceneObject taviIn = StoryPlaces.At("Tavi in", 29.2f, 4), oskolanIn = StoryPlaces.At("Oskolan in", 28.2f, 7);
        SceneObject taviRoom = StoryPlaces.At("Tavi's room", 19, 6.2f), oskolanRoom = StoryPlaces.At("Oskolan's room", 20.4f, 4.2f), papaRoom = StoryPlaces.At("Papa's place", 15.6f, 7.6f);
        SceneObject door = StoryPlaces.View("View of the door", 26.5f, 7, 5), room = StoryPlaces.View("View of the room", 18, 6, 7);
        Particles stars = new()
        {
            Pictures = Effects.Drawings("star", "confetti-1", "confetti-2", "confetti-3"), PlayOnEnable = false, Burst = 22, Life = (0.8f, 1.5f), Speed = (2, 4), Size = (0.2f, 0.4f),
            Direction = (90, 120), Force = new Vector2(0, -4), Drag = 1, SortingLayer = "Effects",
        };
        SceneObject burst = StoryPlaces.At("Burst", 28, 9.4f);
        // The mission's _particles holds this same instance. With PlayOnEnable off, the stars
        // don't fly merely because the scene appears.
        burst.Components.Add(stars);
        // A new place has to go into a field of the mission and into Children too: the field only
        // refers to it, the list makes it part of the tree.
        return new SceneObject("Arrival")
        {
            Components =
            {
                new QiXIncomeMission
                {
                    _priority = -1, _missionsShouldBePassed = [FirstBoxes.Mission], _particles = [stars],
                    _startPosTavi = tavi, _startPosOskolan = oskolan, _endPosTavi = taviIn, _endPosOskolan = oskolanIn,
                    _endPosTaviRoom = taviRoom, _endPosOskolanRoom = oskolanRoom, _endPosPapaRoom = papaRoom,
                    _camParam = door.Get<CamParam>()!, _camParam3 = room.Get<CamParam>()!,
                },
            },
            Children = { tavi, oskolan, taviIn, oskolanIn, taviRoom, oskolanRoom, papaRoom, door, room, burst },
        };
    });

    public static Resource[] All => [Mission, Arrival];
}
