/*
 * Prepares the raft's encounters and hands them to an EventsGenerator. Ship and dolphins are built
 * far to the right and switched off, and empty objects mark the points they are to move to. Build
 * adds guests and marks to the scene itself, but returns the generator without attaching it, which
 * is left to the caller.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.TaviOsko.Pirates.IslandWay;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Who meets the raft on its way: three dolphins, and the ship of the pirates.</summary>
internal static class IslandGuests
{
    private const float Away = 21, Leap = 1.1f, WaterLine = -0.5f;

    private static readonly string[] _dolphins = ["sky", "lagoon", "lilac"];
    private static readonly float[] _places = [3.6f, -0.8f, 8];

    /// <summary>
    /// Needs at least two lanes, with their spawn points already placed: the ship's height is read
    /// once, from the second lane, and set 1 above it.
    /// </summary>
    public static EventsGenerator Build(SceneObject scene, IslandWayContainer run, MoveLine[] lanes, Camera camera, CameraShake shake)
    {
        SceneObject ship = PirateShip.Build(), shipPlace = new("Ship's place", 1.8f);
        ship.Place = new Vector2(Away, lanes[1].spawnPoint.LocalPlace.Y + 1);
        ship.Active = false;
        SceneObject[] places = [.. _places.Select(static (x, i) => new SceneObject($"Dolphin's place {i + 1}", x))];
        SceneObject holder = new("Dolphins' places");
        foreach (SceneObject place in places)
            holder.Children.Add(place);
        // Dolphin adds its object to the scene as it runs, which is why the dolphins are not in
        // the loop below.
        EventsGenerator.Dolphin[] dolphins = [.. _dolphins.Select((skin, i) => Dolphin(scene, skin, i))];
        foreach (SceneObject added in new[] { ship, shipPlace, holder })
            scene.Children.Add(added);
        // The pirates are looked up with alsoInactive because the ship is already switched off by
        // now; an ordinary search would pass them over.
        return new EventsGenerator
        {
            points = [new TriggerPoint { triggerValue = 0.3f }, new TriggerPoint { triggerValue = 0.6f }],
            _camera = camera, _cameraShake = shake, _cameraZoomTime = 2, _cameraZoomSize = 8.4f, _moveLines = lanes,
            playerMovement = run.PlayerMovement, playerView = run.PlayerView, islandWayContainer = run,
            piratesShip = ship, _shipRenderer = ship.Get<SortingGroup>()!, piratesMovePoint = shipPlace, _shipSound = new SoundChoice("SFX_sail_up"),
            pirates = [.. ship.GetAllBelow<ReactionCharacter>(alsoInactive: true)],
            dolphins = dolphins, dolphinsMovePoints = places, pointsHolder = holder,
        };
    }

    /// <summary>Leaps out of the water again and again, each in its own time.</summary>
    private static EventsGenerator.Dolphin Dolphin(SceneObject scene, string skin, int number)
    {
        // The arc takes 1.1 seconds, but the motion grows by 0.15 with the number: 1.1, 1.25 and
        // 1.4 seconds. Dolphin 2 thus has 0.3 seconds left after its arc, and the three drift out
        // of step. Their "leap" events come at 0.2, 0.5 and 0.8 seconds.
        PaperPuppet leaping = new()
        {
            _first = "leaping",
            _motions =
            [
                new Motion("leaping", Leap + 0.15f * number, new Track("Body") { Y = Curve.Resting((0, -0.6f), (Leap / 2, 1.1f), (Leap, -0.6f)), Turn = Curve.Resting((0, 24), (Leap, -28)) })
                {
                    Loop = true, Events = [(0.2f + 0.3f * number, "leap")],
                },
            ],
        };
        // Handed out below as _meshRenderer, so that the generator can sort body and wave as one.
        SortingGroup order = new();
        // Shown outside masks only, so the Water mask hides what dips below the line: the arc
        // starts and ends at -0.6, under WaterLine at -0.5. The wave is not given this setting and
        // stays visible.
        SceneObject body = Lively.Picture($"dolphin-{skin}-leap", 0, 0, 1, 0, 1);
        body.Get<Sprite>()!.Masking = MaskUse.Outside;
        SceneObject dolphin = new($"Dolphin {skin}", Away + 3 * number, -5)
        {
            Active = false,
            Components = { order, leaping, new PuppetVoice { _sound = new SoundChoice("SFX_dolphin_leap") } },
            Children =
            {
                new SceneObject("Body") { Children = { body } },

                // What is under water can't be seen.
                new SceneObject("Water", 0, WaterLine) { LocalScale = new Vector3(1.5f), Components = { new SpriteMask { Picture = Pictures.Get("adventures/water-mask") } } },
                Lively.Picture("dolphin-wave", 0, WaterLine, 1.25f, 1, 1.4f, new Track("") { ScaleX = Lively.Breath(1.08f, 1.4f) }),
            },
        };
        scene.Children.Add(dolphin);
        return new EventsGenerator.Dolphin { _dolphinSkeleton = leaping, _meshRenderer = order };
    }
}
