using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What lets people do things in a house: alone, and where the player puts them.</summary>
internal static class HouseLife
{
    /// <summary>Half the height of a view that shows little more than one room.</summary>
    private const float FromNear = 6.5f;

    public static SceneObject Build(SceneObject scene)
    {
        SceneObject life = Players(scene), sparkle = Effects.Touched();
        life.Children.Add(sparkle);
        life.Children.Add(new SceneObject("Ground taps")
        {
            Components = { new InputListener(), new GroundTaps { _sparkle = sparkle.Get<Particles>()!, _sounds = MotionSounds.Steps } },
        });
        life.Children.Add(StandingCircles(scene, life));
        return life;
    }

    /// <summary>For the variant in which circles are tapped.</summary>
    private static SceneObject StandingCircles(SceneObject scene, SceneObject life)
    {
        SceneObject circles = new("Standing circles");
        circles.Components.Add(new InputListener());
        circles.Components.Add(new DragZonesShowABTest
        {
            wishDragController = life.Get<WishDragController>()!, locationPersons = scene.GetAllBelow<LocationPerson>(),
            positionsRoomTypes = scene.Name == nameof(HouseInside) ? RoomAnchors.Put(circles) : Garden(circles), sizeEnableAllDragZones = FromNear,
        });
        return circles;
    }

    private static List<PositionsRoomType> Garden(SceneObject circles) => [new() { roomType = RoomType.Outdoors, transform = circles }];

    private static SceneObject Players(SceneObject scene) => new("Life")
    {
        Components =
        {
            // The smallest choose first: nothing near would be left for the baby, and it would crawl out of sight.
            new WishController { _autoLauch = false, _persons = [.. scene.GetAllBelow<LocationPerson>().AsEnumerable().Reverse()] },
            new WishDragController(), new WishDragZoneCamera { _cameraObserve = scene.GetBelow<CameraObserve>()! },
            new WishWaypointLauncher(), new AutoWishViewFactory(), new CoinsController(),
            new MissionsTimeTimersIncreaseABTest(), new CharacterIntersectionControl(), new RoomForFaces(),
            new LocationCloudsHolder { locationPersons = scene.GetAllBelow<LocationPerson>() },
            new FirstDragHint(),
        },
    };
}
