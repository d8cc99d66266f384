using System.Collections;
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// The house with a job that goes on by itself under a ring, a television before which the parents sit down, a sunbed that is
/// used in two ways, and a ball that now and then glows: tap it then, and somebody plays with it.
/// </summary>
internal static class JobGallery
{
    public static readonly Template<SceneObject> Template = new("Scenes/JobGallery", static () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree();
        AfterStory.Furnish(house);
        house.Children.Add(HouseInside.Piece(FurniturePlan.Stand(Thing.Sunbed, 25, 11)));
        house.Children.Add(Piece(Thing.CuddleBall, 19, 18, Ball));
        house.Children.Add(Piece(Thing.BirdHouse, 4, 22, UnpackToys));
        house.Components.Add(new WishClickZoneController { _clickZones = [house.GetBelow<WishClickZone>()!], _persons = [.. house.GetAllBelow<LocationPerson>()] });
        return house;
    });

    private static SceneObject Piece(Thing thing, float x, float y, Action<ThingMaker> use) =>
        HouseInside.Furniture(thing, FurniturePlan.Stand(thing, x, y), use);

    private static void UnpackToys(ThingMaker thing) => thing.Activity(0, 1.4f, circle => new SortToys
    {
        Spot = circle, Thing = thing.Root, WishExecutionType = WishExecutionType.Auto,
        Config = new AutoWishViewConfig { RootPosition = new Vector3(0, 2, 0), TimeToStopAnimation = 2 },
    });

    private static void Ball(ThingMaker thing)
    {
        SceneObject play = thing.Mark("Play", -1, 0.5f);
        SceneObject glow = Effects.WalkGoal(2.4f);
        play.Components.Add(new Juggle { Ball = thing.Root });
        play.Children.Add(new SceneObject("Target", 1, 0)
        {
            Components = { new CircleCollider { IsTrigger = true, Radius = 1, Enabled = false }, new WishClickZone { _particleSystem = glow.Get<Particles>()! } },
            Children = { glow },
        });
    }

    private sealed class Juggle : WishActivity
    {
        public required SceneObject Ball { get; init; }

        protected override IEnumerator IeLogic()
        {
            Person.Busy = true;
            yield return Person.IeWalkTo(Owner.Place);
            Person.StandFacing(Ball);
            Person.Play(new AnimIntroBall(true));
            yield return Wait.Seconds(5);
            Person.Play(new AnimIntroBall(false));
            Person.Busy = false;
            SetCompleteWish();
        }
    }
}
