using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What lets people do things in a house: alone, and where the player puts them.</summary>
internal static class HouseLife
{
    public static SceneObject Build(SceneObject scene)
    {
        SceneObject life = Players(scene), sparkle = Effects.Touched();
        life.Children.Add(sparkle);
        life.Children.Add(new SceneObject("Ground taps")
        {
            Components = { new InputListener(), new GroundTaps { _sparkle = sparkle.Get<Particles>()!, _sounds = MotionSounds.Steps } },
        });
        return life;
    }

    private static SceneObject Players(SceneObject scene) => new("Life")
    {
        Components =
        {
            // The smallest choose first: nothing near would be left for the baby, and it would crawl out of sight.
            new WishController { _autoLauch = false, _persons = [.. scene.GetAllBelow<LocationPerson>().AsEnumerable().Reverse()] },
            new WishDragController(), new WishDragZoneCamera { _cameraObserve = scene.GetBelow<CameraObserve>()! },
            new WishWaypointLauncher(), new AutoWishViewFactory(), new CoinsController(),
            new MissionsTimeTimersIncreaseABTest(), new CharacterIntersectionControl(),
            new LocationCloudsHolder { locationPersons = scene.GetAllBelow<LocationPerson>() },
            new FirstDragHint(),
        },
    };
}
