/*
 * Checks scenery that moves by itself or with the camera: clouds, swaying and turning things, and
 * layers that shift against each other. Most tests call Begin for an empty stage, Add for the
 * thing under test, and then run time and compare places with numbers worked out beforehand.
 * Others open real scenes in windows of several shapes, since what fills one window may leave a
 * gap in another.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.Pallumera.Parallax;
using Leaflock.Host;
using IslandLayer = Leaflock.Game.Oru_Tessal_IslandWay.Utility.ParallaxLayer;

namespace Leaflock.Tests;

public sealed class SceneryTests : IDisposable
{
    private readonly GameRun _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void No_cloud_of_the_menu_ever_stands_still_in_the_window_whatever_becomes_of_it()
    {
        _game.Open("MainMenu");
        Cloud[] clouds = [.. _game.Stage.FindAll<Cloud>()];
        int seen = 0;
        // The last window is the first one again, so the way back from the odd shapes is covered
        // too.
        foreach (Vector2 screen in new Vector2[] { new(1280, 800), new(600, 1000), new(2000, 600), new(1280, 800) })
        {
            _game.Stage.Device.Screen = screen;
            for (int i = 0; i < 40; i++)
            {
                Vector2[] before = [.. clouds.Select(static cloud => cloud.Owner.Place)];
                _game.Run(1);
                foreach ((Cloud cloud, Vector2 place) in clouds.Zip(before))
                {
                    Rect shown = cloud.Owner.Get<Area>()!.ScreenBounds;
                    // Clouds outside the window may stand still, waiting for their next flight, so
                    // only those in view count.
                    if (!shown.Overlaps(new Rect(default, screen)))
                        continue;

                    seen++;
                    Assert.Equal(place.Y, cloud.Owner.Place.Y);
                    Assert.True(Math.Abs(cloud.Owner.Place.X - place.X) > 4, $"{cloud.Owner.Place} hangs in a window of {screen}");
                }
            }
        }

        // Four windows of 40 seconds make 160 looks, so on average more than one cloud has to be
        // in view. Without this the test would also pass on an empty sky.
        Assert.True(seen > 160);
    }

    /// <summary>Also after somebody has pulled at the window.</summary>
    [Theory]
    [InlineData("Dolphins")]
    [InlineData("ShipsFight")]
    [InlineData("IslandWay")]
    [InlineData("SeaBattle")]
    public void Sky_and_light_reach_the_edges_of_high_windows(string scene)
    {
        _game.Open("MainMenu");
        _game.Open(scene);
        Sprite sky = _game.Find<Sprite>("sheet-sky"), light = _game.Find<Sprite>("adventure-light");
        // The bounds before any resizing. They must come back exactly once the window is 1280 by
        // 800 again, so nothing may add up over the changes between.
        Rect wide = sky.Bounds;
        foreach (Vector2 screen in new Vector2[] { new(800, 1280), new(1000, 1000), new(600, 1300) })
        {
            _game.Stage.Device.Screen = screen;
            _game.Run(0.1f);
            Rect seen = Camera.Main!.WholeView;
            // The sky has to end at the upper edge or at most 0.5 above it: it is moved to fit,
            // not merely made huge.
            Assert.InRange(sky.Bounds.Max.Y - seen.Max.Y, -0.01f, 0.5f);
            Assert.True(light.Bounds.Max.Y > seen.Max.Y - 0.01f && light.Bounds.Min.Y < seen.Min.Y + 1, $"{light.Bounds} in {seen}");
        }

        _game.Stage.Device.Screen = new Vector2(1280, 800);
        _game.Run(0.1f);
        Assert.Equal(wide, sky.Bounds);
    }

    [Fact]
    public void A_cloud_that_is_switched_off_flies_on_later_and_none_takes_its_place()
    {
        Begin();
        Cloud cloud = new();
        SceneObject low = new("Low", -10, 1), high = new("High", -10, 2), farLow = new("Far low", 10, 1), farHigh = new("Far high", 10, 2);
        Add(
            new SceneObject("Sky", 0, 0)
            {
                Components =
                {
                    new CloudsController
                    {
                        // No waiting and exactly 4 seconds for a flight. The test counts on
                        // flights going from left to right, from x -10 to 10.
                        _minDelay = 0, _maxDelay = 0, _minDuration = 4, _maxDuration = 4, _probabilityRight = 2,
                        _borderLB = low, _borderLT = high, _borderRB = farLow, _borderRT = farHigh,
                    },
                },
                Children = { low, high, farLow, farHigh, new SceneObject("Cloud") { Components = { cloud } } },
            });
        _game.Run(2);
        cloud.Owner.Active = false;
        Vector2 place = cloud.Owner.Place;
        _game.Run(5);
        // Switched off after 2 of its 4 seconds, the cloud keeps its place and isn't free, so the
        // controller must not send it off anew.
        Assert.Equal((false, place), (cloud.Free, cloud.Owner.Place));

        cloud.Owner.Active = true;
        // Only 0.1 seconds of the flight are left, so it must be almost at 10. Half a second later
        // it has started again and is still in the left half.
        _game.Run(1.9f);
        Assert.True(cloud.Owner.Place.X > 9.9f);
        _game.Run(0.5f);
        Assert.True(cloud.Owner.Place.X < 0); // off again from the left
    }

    [Fact]
    public void Helping_colliders_appear_for_a_moment_only_also_when_the_measuring_one_goes()
    {
        Begin();
        BoxCollider[] helpers = [new() { Enabled = false }, new() { Enabled = false }];
        AutoBakeController controller = new();
        Add(new SceneObject("Controller") { Components = { controller } });
        foreach (BoxCollider helper in helpers)
            Add(new SceneObject("Helper") { Components = { helper, new AutoBakeElement { collider = helper } } });

        controller.AutoBake();
        // The controller is switched off while the helpers are on. They must still go off in time,
        // which work that ends with its object wouldn't do.
        controller.Owner.Active = false;
        // 0.05 seconds after the call the helpers are on, and after 0.15 in all they are off.
        _game.Run(0.05f);
        Assert.All(helpers, static helper => Assert.True(helper.Enabled));

        _game.Run(0.1f);
        Assert.All(helpers, static helper => Assert.False(helper.Enabled));
        Assert.Contains("AutoBake Done Elemetts:2", _game.Lines);
    }

    [Fact]
    public void A_twig_sways_about_its_place_and_stops_where_it_is()
    {
        Begin();
        CyclicalMovement sway = new() { _ofSetPosition = new Vector3(0, 1, 0), _deltaVector = new Vector3(0, 0.5f, 0) };
        Add(new SceneObject("Twig") { Components = { sway } });
        // A quarter of a swing: the height is 1 + 0.5 * sin(t), which is 1.5 at half of pi.
        _game.Run(MathF.PI / 2);
        Assert.Equal(1.5f, sway.Owner.Place.Y, 0.001f);

        sway.Stop();
        _game.Run(1);
        Assert.Equal(1.5f, sway.Owner.Place.Y, 0.001f);
        sway.StartMove();
        // Goes on from where it stopped: half a swing later the height is 0.5. Had the second of
        // standing still been counted, it would be about 0.73.
        _game.Run(MathF.PI);
        Assert.Equal(0.5f, sway.Owner.Place.Y, 0.01f);
    }

    [Theory]
    [InlineData(90, 0, 0)]
    [InlineData(0, 90, 0)]
    [InlineData(0, 0, 90)]
    public void What_turns_about_its_own_axes_comes_round_from_any_tilt(float x, float y, float z)
    {
        Begin();
        SceneObject mill = new("Mill") { LocalTurn = new Vector3(20, 30, 40), Components = { new EndlessIndependentRotation { _rotationSpeed = new Vector3(x, y, z) } } };
        Add(mill);
        // The axis has length 1, and across is the same with its parts moved round by one, so it
        // stands at right angles: (1, 0, 0) gives (0, 1, 0).
        Vector3 axis = new Vector3(x, y, z) / 90, across = new(axis.Z, axis.X, axis.Y);
        // The mill stands at the origin, so these points can be used as directions.
        Vector3 still = mill.ToWorld(axis), turning = mill.ToWorld(across);

        // 90 degrees a second for 2 seconds is half a turn: the axis stays where it was and across
        // points the other way. After 4 seconds it is back.
        _game.Run(2);
        Assert.True(Vector3.Distance(still, mill.ToWorld(axis)) < 0.01f);
        Assert.True(Vector3.Distance(-turning, mill.ToWorld(across)) < 0.01f);
        _game.Run(2);
        Assert.True(Vector3.Distance(turning, mill.ToWorld(across)) < 0.01f);
    }

    [Theory]
    [InlineData(Axis.X, 1, 0)]
    [InlineData(Axis.X, 0.4f, 0)]
    [InlineData(Axis.X, 1, 3)] // beside the camera
    [InlineData(Axis.Y, 1, 3)]
    public void Hills_have_no_end_in_either_direction(Axis axis, float speed, float offset)
    {
        Begin();
        Camera camera = Camera.Main!;
        Vector3 along = default;
        // A step of one along the tested axis; the number of the axis picks the part of the
        // vector.
        along[(int)axis] = 1;
        Sprite[] planes = [.. Enumerable.Range(0, 5).Select(static _ => new Sprite { Size = new Vector2(8) })];
        ParallaxLayer layer = new() { _camera = camera, _renderers = planes, _speed = speed, _moveAxis = axis, _offset = offset * along };
        SceneObject hills = new("Hills") { LocalPosition = camera.Owner.Position + offset * along, Components = { layer } };
        // The offset is taken off again here, so the five planes lie at -16, -8, 0, 8 and 16 from
        // the camera wherever the layer itself stands.
        for (int i = 0; i < planes.Length; i++)
            hills.Children.Add(new SceneObject("Plane") { LocalPosition = ((i - 2) * 8 - offset) * along, Components = { planes[i] } });
        Add(hills);
        _game.Run(0.1f);
        Vector3 first = planes[2].Owner.Position;

        foreach (float way in new[] { 0.3f, -0.3f })
        {
            // 500 steps of 0.3 lead 150 units away, several times the 40 that the planes cover, so
            // planes have to change ends again and again, first one way and then the other.
            for (int i = 0; i < 500; i++)
            {
                camera.Owner.Position += way * along;
                _game.Run(1 / 60f);
                // At speed 1 the hills stand still in the world. Only the first step is compared,
                // before a plane has reason to jump to the other end.
                if (i == 0 && speed == 1 && way > 0)
                    Assert.True(Vector3.Distance(first, planes[2].Owner.Position) < 0.001f);

                float low = planes.Min(plane => plane.Bounds.Min[(int)axis]), high = planes.Max(plane => plane.Bounds.Max[(int)axis]);
                // Five planes of 8 must always span 40: more would mean a gap between them, less
                // an overlap.
                Assert.Equal(40, high - low, 0.05f);
                Assert.True(low <= camera.View.Min[(int)axis] && high >= camera.View.Max[(int)axis], $"a gap after {i} steps of {way}: {low} to {high} for {camera.View}");
            }
        }
    }

    [Fact]
    public void Hills_without_a_camera_or_pictures_stay_out_of_the_way()
    {
        Begin();
        _game.Expect("Camera not found!");
        Add(new SceneObject("Blind") { Components = { new ParallaxLayer { _renderers = [new Sprite()] } } });
        ParallaxLayer empty = new() { _camera = Camera.Main };
        Add(new SceneObject("Empty") { Components = { empty } });
        // Without pictures the layer switches itself off as soon as it is added.
        Assert.False(empty.Enabled);
        Assert.Contains("Parallax sprites not found!", _game.Lines);

        // One of the planes is gone, then the last one.
        Sprite[] planes = [new() { Size = Vector2.One }, new() { Size = Vector2.One }];
        Add(new SceneObject("Hills")
        {
            Components = { new ParallaxLayer { _camera = Camera.Main, _renderers = planes } },
            Children = { new SceneObject("Plane") { Components = { planes[0] } }, new SceneObject("Plane", 1) { Components = { planes[1] } } },
        });
        foreach (Sprite plane in planes)
        {
            plane.Owner.Destroy();
            // Moves the camera after each loss, so that the layer has work to do with a dead plane
            // in its list, and at last with no living one.
            Camera.Main!.Owner.Place += Vector2.UnitX;
            _game.Run(0.1f);
        }
    }

    [Theory]
    [InlineData(10, 3)] // as far behind as the camera is before: goes along
    [InlineData(5, 1.5f)]
    [InlineData(0, 0)]
    [InlineData(-5, -4.5f)]
    public void What_stands_nearer_to_the_island_run_rushes_by(float depth, float moved)
    {
        Begin();
        Camera camera = Camera.Main!;
        camera.Owner.Position = new Vector3(0, 0, -10);
        SceneObject rock = new("Rock") { LocalPosition = new Vector3(0, 0, depth), Components = { new IslandLayer { _camera = camera, _setVerticalParallax = true, _parallaxSpeedMultiplier = 2 } } };
        Add(rock);
        camera.Owner.Place = new Vector2(3, 1.5f);
        _game.Run(0.1f);
        // The rock must go equally far on both axes although the camera goes 3 across and only 1.5
        // up. At depth 10 that is 3 each way, at 0 nothing, and in front of that it goes against
        // the camera.
        Assert.True(Vector2.Distance(new Vector2(moved), rock.Place) < 0.001f);

        camera.Owner.Position = default; // a camera without depth
        _game.Run(0.1f);
        // The sum is finite only if neither part is NaN or infinite, so one check does for both.
        Assert.True(float.IsFinite(rock.Place.X + rock.Place.Y));
    }

    [Fact]
    public void An_hour_passes_without_a_fault()
    {
        Begin();
        // Sixty times as fast for 60 seconds makes an hour in each of the scenes.
        _game.Stage.Clock.Scale = 60;
        foreach (Template<SceneObject> scene in new[] { SceneryGallery.Template, WindowShapes.Template, FittingGallery.Template, SorterGallery.Template, MainMenu.Scene })
        {
            _game.Player.Open(scene);
            if (scene == SceneryGallery.Template)
                _game.Tap("Right");
            _game.Run(60);
            // One broken number in the corner makes its squared length broken too; the name tells
            // which picture it was.
            Assert.All(_game.Stage.Scene.GetAllBelow<Visual>(), static visual => Assert.True(float.IsFinite(visual.Bounds.Min.LengthSquared()), visual.Owner.Name));
        }
    }

    private void Begin() => _game.Open("BareStage");

    private void Add(SceneObject thing) => _game.Stage.Scene.Children.Add(thing);
}
