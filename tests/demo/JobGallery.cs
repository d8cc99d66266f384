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
    private static readonly CharacterType[] _parents = [CharacterType.Mama, CharacterType.Papa], _everybody = Enum.GetValues<CharacterType>();

    public static readonly Template<SceneObject> Template = new("Scenes/JobGallery", static () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree();
        AfterStory.Furnish(house);
        house.Children.Add(Piece(Thing.TvMilk, 9, 18, Television));
        house.Children.Add(Piece(Thing.Sunbed, 25, 11, Sunbed));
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

    private static void Television(ThingMaker thing)
    {
        Sprite light = new("fx/glow-circle") { Enabled = false, Size = new Vector2(3, 2), Order = 3 };
        SceneObject screen = thing.Mark("Light", 0.2f, 0.2f, 1.8f);
        screen.Add(light);
        LightAnimator flicker = thing.Root.Add(new LightAnimator
        {
            _lightSprite = light, _tvAnimationTime = 2.4f, _frameTime = 0.15f, _colorAnimationAlfa = Curve.Linear(0, 0.6f, 1, 0.95f),
            _colorAnimationGradient = new Gradient((0, Color.Hex("#bfe6f7")), (0.4f, Color.Hex("#fff0c2")), (0.7f, Color.Hex("#f7c9dd")), (1, Color.Hex("#c9f0d2"))),
        });
        TriangleZoneVisualiser zone = thing.Root.Add(new TriangleZoneVisualiser
        {
            triangles = [new TriangleTransform { point1 = thing.Mark("Zone", 0, 0), point2 = thing.Mark("Zone", -14, 14), point3 = thing.Mark("Zone", 14, 14) }],
        });
        thing.Activity(0, 1.6f, circle =>
        {
            WishVariationParentsTryWatchTV seated = circle.Add(new WishVariationParentsTryWatchTV
            {
                _characterTypesToCanUse = _parents, _lightSprite = light, _lightAnimator = flicker, _triangleZoneVisualiser = zone,
            });
            SortToys watch = new() { Spot = circle, Thing = thing.Root, _wishVariations = [seated] };
            seated.OnOtherWishStartedAbort += watch.BreakOff;
            return watch;
        });
    }

    private static void Sunbed(ThingMaker thing) => thing.Activity(-1.5f, 0, circle =>
    {
        CustomCharPositionsHolder lying = thing.Carry("lie", hasFront: false), sitting = circle.Add(Content.Seat.Fitting("sit"));
        return new SortToys
        {
            Spot = circle, Thing = thing.Root,
            _wishVariations =
            [
                circle.Add(new WishVariationSunbedSleep
                {
                    _characterTypesToCanUse = _everybody, _wayPoint = circle, _sunbed = thing.Root, _sleepPos = thing.Mark("Lie", 0, -0.2f, 0.95f), _fixedPositionHolder = lying,
                }),
                circle.Add(new WishVariationSunbedSit
                {
                    _characterTypesToCanUse = _everybody, _wayPoint = circle, _sunbed = thing.Root, _sitPos = thing.Mark("Sit", 0, 0.6f, 0.95f), _fixedPositionHolder = sitting,
                }),
            ],
        };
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
