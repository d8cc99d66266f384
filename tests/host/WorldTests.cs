using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>What covers what, what is cut, and what costs nothing.</summary>
public sealed class WorldTests : IDisposable
{
    private static readonly Picture _square = new("square", new Rect(-0.5f, -0.5f, 1, 1));
    private readonly Stage _stage = new(seed: 1);

    public WorldTests()
    {
        SortingLayers.Names = ["Floor", SortingLayers.Default, "Sky"];
        _stage.Scene.Children.Add(new SceneObject("camera") { Components = { new Camera() } });
    }

    public void Dispose() => SortingLayers.Names = [SortingLayers.Default];

    [Fact]
    public void Layer_comes_before_order_before_depth_before_creation()
    {
        Show("first");
        Show("second");
        Show("deep", depth: 1);
        Show("under", order: -1, depth: -5);
        Show("floor", layer: "Floor", order: 99);
        Show("sky", layer: "Sky", order: -99);

        Assert.Equal("floor under deep first second sky", Drawn());
    }

    [Fact]
    public void What_is_switched_off_and_on_again_keeps_its_turn()
    {
        SceneObject first = Show("first");
        Show("second");
        first.Active = false;
        Assert.Equal("second", Drawn());
        first.Active = true;

        Assert.Equal("first second", Drawn());
    }

    [Fact]
    public void A_group_sorts_as_one_at_its_own_place()
    {
        SortingGroup person = Group("person", order: 1), hand = Group("hand", order: 5, below: person.Owner);
        Show("finger", order: -7, below: hand.Owner);
        Show("hat", order: 50, below: person.Owner);
        Show("boots", order: 1, below: person.Owner);
        SceneObject sofa = Show("sofa", order: 2);
        Assert.Equal("boots finger hat sofa", Drawn());

        person.Order = 3;
        Assert.Equal("sofa boots finger hat", Drawn());
        Assert.True(_stage.World.Compare(sofa, hand.Owner) < 0);

        person.Enabled = false;
        Assert.Equal("boots sofa finger hat", Drawn());
    }

    [Fact]
    public void Masks_cut_only_in_their_own_group()
    {
        SortingGroup window = Group("window", order: 1), other = Group("other", order: 2);
        window.Owner.Children.Add(new SceneObject("hole") { Components = { new SpriteMask { Picture = _square } } });
        Show("cloud", below: window.Owner).Get<Sprite>()!.Masking = MaskUse.Inside;
        Show("wall", below: window.Owner).Get<Sprite>()!.Masking = MaskUse.Outside;
        Show("frame", below: window.Owner);
        Show("elsewhere", below: other.Owner).Get<Sprite>()!.Masking = MaskUse.Outside;

        Assert.Equal("None:0 Clear:0 Write:6 Inside:6 Outside:6 None:6 Clear:0 Outside:6", string.Join(' ', Calls().Select(static call => $"{call.Mask}:{call.Indices}")));
    }

    [Fact]
    public void Neighbours_share_a_call_and_what_no_camera_sees_is_left_out()
    {
        for (int i = 0; i < 20_000; i++)
            Show("leaf");
        Show("far").Place = new Vector2(500, 0);

        // 16 bits number the corners of a call.
        Assert.Equal([0, 16384 * 6, 3616 * 6], Calls().Select(static call => call.Indices));
    }

    [Fact]
    public void Components_hear_when_their_picture_comes_into_view_and_leaves()
    {
        SceneObject bird = Show("bird");
        Watcher watcher = bird.Add(new Watcher());
        _stage.Frame(0);
        _stage.Frame(0);
        bird.Place = new Vector2(100, 0);
        _stage.Frame(0);
        bird.Place = default;
        _stage.Frame(0);
        bird.Get<Sprite>()!.Enabled = false;
        _stage.Frame(0);

        Assert.Equal([true, false, true, false], watcher.Seen);
    }

    [Fact]
    public void Through_a_lens_far_things_are_small_and_found_where_they_are_seen()
    {
        Camera camera = Camera.Main!;
        (camera.Lens, camera.Owner.LocalPosition) = (90, new Vector3(0, 0, -10));
        Show("near");
        Show("far", depth: 10);
        Show("behind", depth: -20);

        Assert.Equal([0, 6, 6], Calls().Select(static call => call.Indices));
        Assert.Equal(new Vector2(640, 600), camera.ToScreen(new Vector3(0, 10, 10)));
        Assert.Equal(10, camera.ToWorld(new Vector2(640, 600), depth: 10).Y, 0.001f);
    }

    [Fact]
    public void In_a_high_window_a_picture_keeps_its_width_and_goes_on_above_and_below()
    {
        Camera camera = Camera.Main!;
        _stage.Device.Screen = new Vector2(800, 1200);
        (camera.Narrowest, camera.Size) = (4 / 3f, 3);
        Watcher watcher = new();
        Show("cloud").Add(watcher).Owner.Place = new Vector2(0, 5.4f);
        Show("bird").Place = new Vector2(0, 6.6f);

        Assert.Equal(new Vector2(8, 6), camera.View.Size);
        Assert.Equal(12, camera.WholeView.Height, 0.001f);
        Assert.Equal([0, 6], Calls().Select(static call => call.Indices));
        Assert.Equal([true], watcher.Seen);
        Assert.Equal(new Vector2(400, 1200), camera.ToScreen(new Vector2(0, 6)));
    }

    private SceneObject Show(string name, string layer = SortingLayers.Default, int order = 0, float depth = 0, SceneObject? below = null)
    {
        SceneObject shown = new(name) { LocalPosition = new Vector3(0, 0, depth), Components = { new Sprite { Picture = _square, SortingLayer = layer, Order = order } } };
        (below ?? _stage.Scene).Children.Add(shown);
        return shown;
    }

    private SortingGroup Group(string name, int order, SceneObject? below = null)
    {
        SortingGroup group = new() { Order = order };
        (below ?? _stage.Scene).Children.Add(new SceneObject(name) { Components = { group } });
        return group;
    }

    private string Drawn()
    {
        _stage.Frame(0);
        return string.Join(' ', _stage.World.Visuals.Select(static visual => visual.Owner.Name));
    }

    private DrawCall[] Calls()
    {
        _stage.Frame(0);
        DrawList list = new() { Atlas = new OnePage() };
        list.Fill(_stage);
        return list.Calls.ToArray();
    }

    private sealed class Watcher : Component
    {
        public List<bool> Seen { get; } = [];

        protected internal override void OnVisible(bool visible) => Seen.Add(visible);
    }
}
