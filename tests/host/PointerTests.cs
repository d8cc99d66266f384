using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Who is told of a press, and in which order. The window is 1280 x 800, so the canvas has its middle at 640, 400.</summary>
public sealed class PointerTests
{
    private static readonly Vector2 Middle = new(640, 400);
    private readonly Stage _stage = new();
    private readonly List<string> _notes = [];
    private readonly SceneObject _canvas;

    public PointerTests()
    {
        _canvas = new SceneObject("Canvas") { Components = { new Canvas() } };
        _stage.Scene.Children.Add(_canvas);
    }

    [Fact]
    public void The_topmost_element_counts_and_the_nearest_above_that_wants_it_is_told()
    {
        Add("below", all: true);
        SceneObject panel = Add("panel", all: true);
        panel.Children.Add(new SceneObject("icon") { Components = { new Image() } });
        Tap(Middle);

        Assert.Equal("panel enter, panel down, panel up, panel click, panel leave", Told);
    }

    [Fact]
    public void Below_the_interface_the_topmost_drawn_collider_counts()
    {
        SceneObject Thing(string name, int order) => new(name)
        {
            Components = { new Sprite { Order = order, Size = Vector2.One }, new BoxCollider(), new Teller(_notes) },
        };

        _stage.Scene.Children.Add(new SceneObject("Eye") { Components = { new Camera() } });
        SceneObject top = Thing("top", 2);
        _stage.Scene.Children.Add(top);
        _stage.Scene.Children.Add(Thing("bottom", 1));
        Tap(Middle);
        Assert.Equal("top enter, top down, top up, top click, top leave", Told);

        _notes.Clear();
        top.Destroy();
        SceneObject panel = Add("panel");
        Tap(Middle);
        Assert.Empty(_notes); // the panel wants nothing but lies in the way

        panel.Active = false;
        Tap(Middle);
        Assert.Equal("bottom enter, bottom down, bottom up, bottom click, bottom leave", Told);
    }

    [Fact]
    public void The_mouse_enters_before_it_presses_and_leaves_what_went_away()
    {
        SceneObject panel = Add("panel", all: true);
        panel.Children.Add(new SceneObject("icon") { Components = { Area.At(0.5f, 0.5f, 200, 0, 50, 50), new Image() } });
        _stage.Input.PutMouse(Middle + new Vector2(200, 0), held: false);
        _stage.Frame(0);
        _stage.Input.PutMouse(Middle + new Vector2(200, 0), held: true);
        _stage.Frame(0);
        _stage.Input.PutMouse(Middle + new Vector2(200, 0), held: false);
        _stage.Frame(0);
        Assert.Equal("panel enter, panel down, panel up, panel click", Told);

        panel.Children[0].Destroy();
        _stage.Frame(0);
        Assert.EndsWith("panel leave", Told);
    }

    [Fact]
    public void Up_and_end_arrive_after_the_pointer_has_left_and_a_click_does_not()
    {
        Add("sofa", all: true);
        Put(0, TouchPhase.Began, Middle);
        Put(0, TouchPhase.Moved, Middle + new Vector2(4, 0)); // no drag yet
        Put(0, TouchPhase.Moved, Middle + new Vector2(300, 0));
        Put(0, TouchPhase.Ended, Middle + new Vector2(300, 0));

        Assert.Equal("sofa enter, sofa down, sofa leave, sofa begin, sofa drag, sofa up, sofa end", Told);
    }

    [Fact]
    public void Two_fingers_press_two_things()
    {
        Add("left", all: true).Area!.Spot = new Vector2(-200, 0);
        Add("right", all: true).Area!.Spot = new Vector2(200, 0);
        _stage.Input.PutFinger(0, TouchPhase.Began, Middle - new Vector2(200, 0));
        Put(1, TouchPhase.Began, Middle + new Vector2(200, 0));
        Put(1, TouchPhase.Ended, Middle + new Vector2(200, 0));

        Assert.Equal("left enter, left down, right enter, right down, right up, right click, right leave", Told);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Two_fingers_on_one_thing_press_it_once(bool together)
    {
        Add("play", all: true);
        _stage.Input.PutFinger(0, TouchPhase.Began, Middle);
        Put(1, TouchPhase.Began, Middle + new Vector2(9, 0));
        _stage.Input.PutFinger(0, TouchPhase.Ended, Middle);
        if (!together)
            _stage.Frame(1 / 60.0);
        Put(1, TouchPhase.Ended, Middle + new Vector2(9, 0));

        Assert.Single(_notes, "play click");
    }

    [Fact]
    public void What_goes_away_during_a_press_is_told_no_more()
    {
        SceneObject gone = Add("gone", all: true), hidden = Add("hidden", all: true);
        hidden.Area!.Spot = new Vector2(300, 0);
        _stage.Input.PutFinger(0, TouchPhase.Began, Middle);
        Put(1, TouchPhase.Began, Middle + new Vector2(300, 0));
        _notes.Clear();
        gone.Destroy();
        hidden.Active = false;
        _stage.Input.PutFinger(0, TouchPhase.Ended, Middle);
        Put(1, TouchPhase.Ended, Middle + new Vector2(300, 0));

        Assert.Empty(_notes);
    }

    [Fact]
    public void Pushing_a_list_by_a_button_scrolls_and_does_not_click()
    {
        int clicks = 0;
        Button button = new();
        button.OnClick += () => clicks++;
        Area content = Area.At(0, 0, 0, 0, 200, 600, Vector2.Zero);
        ScrollList list = new() { Content = content };
        _canvas.Children.Add(new SceneObject("List")
        {
            Components = { Area.At(0.5f, 0.5f, 0, 0, 200, 200), list },
            Children =
            {
                new SceneObject("Content")
                {
                    Components = { content },
                    Children = { new SceneObject("Button") { Components = { Area.Filling(), new Image(), button } } },
                },
            },
        });
        Tap(Middle);
        Assert.Equal(1, clicks);

        Vector2? told = null;
        list.OnMoved += place => told = place;
        list.Position = new Vector2(0, 0.5f);
        Assert.Equal(0.5f, told!.Value.Y, 0.001f);
        list.Position = new Vector2(0, 1);
        Put(0, TouchPhase.Began, Middle);
        for (int i = 1; i <= 4; i++)
            Put(0, TouchPhase.Moved, Middle + new Vector2(0, 25 * i));
        Assert.Equal(0.75f, list.Position.Y, 0.01f);
        Put(0, TouchPhase.Ended, Middle + new Vector2(0, 100));
        Assert.True(list.Velocity.Y > 100);
        _stage.Frames(600);
        Assert.InRange(list.Position.Y, 0, 0.7f);
        Assert.Equal((1, default(Vector2)), (clicks, list.Velocity));
    }

    [Fact]
    public void Only_elements_count_as_interface_and_groups_let_touches_through()
    {
        SceneObject button = Add("button");
        Assert.True(_stage.Input.IsOverInterface(Middle));
        Assert.False(_stage.Input.IsOverInterface(Middle + new Vector2(51, 0)));
        button.Add(new ElementGroup { CatchesTouches = false });
        Assert.False(_stage.Input.IsOverInterface(Middle));
    }

    [Fact]
    public void Higher_canvases_come_first_then_those_later_in_the_tree()
    {
        SceneObject Cover(string name, int order)
        {
            SceneObject canvas = new(name) { Components = { new Canvas { Order = order }, new Image(), new Teller(_notes) } };
            _stage.Scene.Children.Add(canvas);
            return canvas;
        }

        SceneObject high = Cover("high", 5), early = Cover("early", 1);
        Cover("late", 1);
        early.Active = false;
        early.Active = true;
        Assert.Equal("high", _stage.Interfaces.At(Middle)!.Owner.Name);
        high.Active = false;
        Assert.Equal("late", _stage.Interfaces.At(Middle)!.Owner.Name);
    }

    private string Told => string.Join(", ", _notes);

    private SceneObject Add(string name, bool all = false)
    {
        SceneObject x = new(name) { Components = { new Image() } };
        if (all)
            x.Add(new Teller(_notes));
        _canvas.Children.Add(x);
        return x;
    }

    private void Tap(Vector2 place)
    {
        Put(0, TouchPhase.Began, place);
        Put(0, TouchPhase.Ended, place);
    }

    private void Put(int finger, TouchPhase phase, Vector2 place)
    {
        _stage.Input.PutFinger(finger, phase, place);
        _stage.Frame(1 / 60.0);
    }

    private sealed class Teller(List<string> notes) : Component, IPointerEnter, IPointerLeave, IPointerDown, IPointerUp,
        IPointerClick, IPointerBeginDrag, IPointerDrag, IPointerEndDrag
    {
        public void OnPointerEnter(Pointer pointer) => Tell("enter");
        public void OnPointerLeave(Pointer pointer) => Tell("leave");
        public void OnPointerDown(Pointer pointer) => Tell("down");
        public void OnPointerUp(Pointer pointer) => Tell("up");
        public void OnPointerClick(Pointer pointer) => Tell("click");
        public void OnPointerBeginDrag(Pointer pointer) => Tell("begin");
        public void OnPointerDrag(Pointer pointer) => Tell("drag");
        public void OnPointerEndDrag(Pointer pointer) => Tell("end");
        private void Tell(string what) => notes.Add($"{Owner.Name} {what}");
    }
}
