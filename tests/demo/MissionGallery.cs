/*
 * Builds a scene that takes the player through mission steps of several kinds, using moving boxes
 * to tap as the missions. Steps makes the list of states and hands it to an InitState, which
 * shares one controller with the RoomInitializer. Each state is also a component on an object of
 * its own, together with a start button and, by its kind, what reports it to the log. Mission and
 * Way make the data of the missions, and Box the things to tap.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// All kinds of steps that wait for a mission, one after the other: with a button in the room, with two ways to choose
/// from, from the panel, by itself, and several at a time.
/// </summary>
internal static class MissionGallery
{
    public static readonly Template<SceneObject> Template = new("Scenes/MissionGallery", static () =>
    {
        SceneObject canvas = new("Canvas") { Components = { new Canvas() }, Children = { Coins.Counter() } };
        // The counter is already in the canvas, and the mission panels are told so. The to-do
        // panel gets an empty sequence.
        foreach (SceneObject panel in (SceneObject[])[.. MissionPanels.Build(hasCounter: true), .. ToDoPanel.Build(new MissionsSequenceSO())])
            canvas.Children.Add(panel);
        return new SceneObject("MissionGallery")
        {
            Components = { new CoinsController() },
            Children =
            {
                new("Camera") { Components = { new Camera { Size = 5 } } }, new("Rug", 0, -1) { Components = { new Sprite("rug-sun") } },
                SceneParts.Touches(), Effects.Player(), canvas, Steps(),
            },
        };
    });

    private static SceneObject Steps()
    {
        // This mission has no places and so no boxes of its own. They come with its two variants,
        // at the left and at the right.
        MissionSO choice = Mission(9002, "heart");
        choice._variants = [Way(9003, "sun", (-3, -2.2f)), Way(9004, "ball", (3, -2.2f))];
        LevelStateBase[] steps =
        [
            new LevelStateCompleteMission { _missionSO = Mission(9001, "star", (-3.4f, -2.6f)) },
            new LevelStateCompleteMissionWithPanel { _missionSO = choice, _needShowPanel = true },
            new LevelStateCompleteMissionWithPanelSimple { _missionSO = Mission(9005, "sun", (3.6f, 1.4f)) },
            new LevelStateCompleteMissionAuto { _missionSO = Mission(9006, "flower", (-1, -2.8f), (0.6f, -3.2f), (2.2f, -2.8f)), _needShowPanel = true },
            new LevelStateMultipleMissions
            {
                _missionSOs = [Mission(9007, "ball", (-4, 1.6f)), Mission(9008, "heart", (-2.8f, 2.6f)), Mission(9009, "star", (4.4f, -2.4f))],
                _needShowPanel = true,
            },
            new STUBState(),
        ];

        LevelStateControllerBase runner = new();
        // The list and the loop below use the same state objects: here they get their order, there
        // an owner in the tree.
        InitState first = new() { _levelStateController = runner, _levelStateBases = [.. steps] };
        SceneObject all = new("Steps") { Components = { runner, first, new AnalyticsStateIndexValidator(), new RoomInitializer { _levelStateController = runner, _allStates = [first] } } };
        foreach (LevelStateBase step in steps)
        {
            SceneObject place = new("Step") { Components = { step }, Children = { StartButton() } };
            // Steps with one mission and steps with many are reported by different components; a
            // step that is neither gets only its button.
            if (step is LevelStateMission)
                place.Components.Add(new AnalyticEventOnStateEnd());
            else if (step is LevelStateMultipleMissions many)
                Count(place, many);
            all.Children.Add(place);
        }

        return all;
    }

    /// <summary>The log hears of each of its missions.</summary>
    private static void Count(SceneObject place, LevelStateMultipleMissions many)
    {
        // Takes the very array of the state, so both speak of the same missions.
        MissionPassManyMissions all = new() { _missionSOs = many._missionSOs };
        place.Components.Add(all);
        place.Components.Add(new AnalyticEventOnStateStart_PassMany { _mpmm = all });
    }

    private static SceneObject StartButton()
    {
        SceneObject button = MissionCard.StartButton.BuildTree();
        button.Place = new Vector2(0.4f, 1.2f);
        return button;
    }

    /// <summary>
    /// Starts from an ordinary mission and replaces only its card, by a button for choosing this
    /// way. Box, reward and id stay as Mission set them.
    /// </summary>
    private static MissionSO Way(int id, string box, (float X, float Y) place)
    {
        MissionSO way = Mission(id, box, place);
        way._uIMissionsPanelItemBase = new Template<MissionVariationButton>($"Way {id}", () => MissionCard.BuildWay("moving-box-" + box));
        return way;
    }

    /// <summary>
    /// Each place becomes one box template, so mission 9006 with three places gets three boxes, and
    /// a call without places gets an empty list.
    /// </summary>
    private static MissionSO Mission(int id, string box, params (float X, float Y)[] places) => new()
    {
        name = $"Open {box} {id}", _indexIdSO = id, _rewardMoney = 3,
        _missionBase = new Template<TapMission>($"Mission {id}", static () => new SceneObject("Mission") { Components = { new TapMission(), new OnlyOnceCanBeStartedRule() } }),
        _uIMissionsPanelItemBase = MissionCard.For("moving-box-" + box, 3),
        _preloadObjects = [.. places.Select(place => new Template<SceneObject>($"Box {id}", () => Box(box, place.X, place.Y)))],
    };

    /// <summary>
    /// The collider is raised by 0.5, so it reaches from 0.2 below the box's origin to 1.2 above
    /// it.
    /// </summary>
    private static SceneObject Box(string art, float x, float y) => new("Box " + art, x, y)
    {
        Components =
        {
            new Sprite("moving-box-" + art) { Order = 5 }, new BoxCollider { IsTrigger = true, Size = new Vector2(1.6f, 1.4f), Offset = new Vector2(0, 0.5f) },
            new InputListener(), new TapBox(),
        },
    };
}
