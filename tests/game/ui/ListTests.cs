/*
 * Tests lists that move under a finger: endless columns and rows, a carousel that snaps to an
 * item, and items pulled out sideways. Build makes the endless list with items A to E in a centred
 * window; the carousel and the product list are put together in their own tests. Drags are given
 * in screen coordinates, and the results are read from the order of the children, their places on
 * the screen or the events raised.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Scripts.BaseComponent;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class ListTests : IDisposable
{
    private readonly GameRun _game = new();
    /// <summary>
    /// Set by Build, so Order may be read only after it.
    /// </summary>
    private InfiniteScrollContent _content = null!;

    public ListTests() => _game.Open("BareStage");

    private string Order => string.Concat(_content.Owner.Children.Select(static item => item.Name));

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_column_goes_on_with_its_first_item()
    {
        Build(vertical: true);
        // A column's step is 100 - 10 = 90, so the spacing is taken off and neighbours overlap. In
        // a row it is added: 110.
        Assert.Equal([-50, -140, -230, -320, -410], _content.Owner.Children.Select(static item => item.Get<Area>()!.Spot.Y));

        // The finger goes up by 140. A's middle, 50 below the window's top, comes to 90 above it,
        // so A is wholly out and goes to the end; B is still half in view.
        _game.Drag(new Vector2(640, 300), new Vector2(640, 440));

        Assert.Equal("BCDEA", Order);
        Assert.Equal(90, Place("E").Y - Place("A").Y, 0.01f);
    }

    [Fact]
    public void A_row_goes_on_with_its_last_item()
    {
        Build(vertical: false);
        // A short pull of 40 must leave the order alone; only the further 80 brings E round to the
        // front.
        _game.Drag(new Vector2(600, 400), new Vector2(640, 400));
        Assert.Equal("ABCDE", Order);

        _game.Drag(new Vector2(600, 400), new Vector2(680, 400));

        Assert.StartsWith("E", Order);
        Assert.Equal(110, Place("A").X - Place("E").X, 0.01f);
    }

    [Fact]
    public void A_carousel_comes_to_rest_at_the_item_it_was_sent_to()
    {
        SceneObject[] items = [.. "ABCDE".Select(static name => Item(name.ToString(), 0.5f))];
        SceneObject content = new("Content") { Components = { Area.At(0.5f, 0.5f, 0, 0, 10, 10) } };
        foreach (SceneObject item in items)
            content.Children.Add(item);
        ScrollList list = new() { Content = content.Get<Area>()!, Horizontal = true, Vertical = false, Endless = true };
        SnapScrolling row = new() { panOffset = 20, snapSpeed = 10, scaleSpeed = 10, scaleOffset = 2, _itemTemplate = items[0].Get<Area>()!, _scrollRect = list, _allObjects = items };
        content.Components.Add(row);
        List<int> arrived = [];
        row.OnJumpComplete += arrived.Add;
        _game.Stage.Scene.Children.Add(new SceneObject("Canvas")
        {
            Components = { new Canvas() }, Children = { new("Window") { Components = { Area.At(0.5f, 0.5f, 0, 0, 400, 120), list }, Children = { content } } },
        });

        // The items are all created at one spot, so the row needs some frames to spread them
        // before it can jump.
        _game.Run(0.5f);
        row.JumpTo(3);
        _game.Run(3);

        // One entry only: the arrival is told once, however long the row then rests. 640 is the
        // window's middle, and D has full size while the distant A is shrunk to 0.8.
        Assert.Equal([3], arrived);
        Assert.Equal(640, items[3].Get<Area>()!.ScreenBounds.Center.X, 1f);
        Assert.Equal((1, 0.8f), (MathF.Round(items[3].LocalScale.X, 2), MathF.Round(items[0].LocalScale.X, 2)));
    }

    /// <summary>
    /// Pulled up from B, the list scrolls and nothing is taken; pulled out to the side, B is. Names
    /// are appended, so an event raised twice would read "BB".
    /// </summary>
    [Theory]
    [InlineData(640, 450, "")]
    [InlineData(900, 400, "B")]
    public void An_item_leaves_its_list_with_the_finger(float x, float y, string taken)
    {
        string told = "";
        SceneObject content = new("Content") { Components = { Area.At(0.5f, 0.5f, 0, 0, 100, 500), new Stack { Vertical = true } } };
        foreach (string name in new[] { "A", "B", "C", "D", "E" })
        {
            SceneObject item = Item(name, 0.5f);
            UISelectProductByDrag drag = new();
            drag.OnSelectByDrag += product => told += product.Owner.Name;
            item.Components.Add(new Button());
            item.Components.Add(new ProductUIGO());
            item.Components.Add(drag);
            content.Children.Add(item);
        }

        ScrollList list = new() { Content = content.Get<Area>()! };
        _game.Stage.Scene.Children.Add(new SceneObject("Canvas")
        {
            Components = { new Canvas() },
            Children = { new("Window") { Components = { Area.At(0.5f, 0.5f, 0, 0, 120, 320), list, new ScrollDragController() }, Children = { content } } },
        });
        _game.Run(0.1f);

        _game.Drag(_game.PlaceOf("B"), new Vector2(x, y));

        Assert.Equal(taken, told);
    }

    [Fact]
    public void A_list_that_goes_while_an_item_is_dragged_out_of_it_scrolls_when_it_is_back()
    {
        Build(vertical: true);
        SceneObject window = _game.Find("Window");
        window.Add(new ScrollDragController());
        _game.Run(0.1f);

        // The sideways pull starts a drag out of the list, and the window goes before the finger
        // lifts. Whatever holds the list still meanwhile must be undone, or the last drag would
        // not move A.
        _game.Player.Hold(new Vector2(640, 400), new Vector2(1000, 400));
        window.Active = false;
        _game.Player.LetGo(new Vector2(1000, 400));
        window.Active = true;

        Vector2 before = Place("A");
        _game.Drag(new Vector2(640, 400), new Vector2(640, 430));
        Assert.NotEqual(before, Place("A"));
    }

    private static SceneObject Item(string name, float anchorY) => new(name) { Components = { Area.At(0.5f, anchorY, 0, 0, 100, 100), new Image() } };

    private Vector2 Place(string name) => _game.Find(name).Get<Area>()!.ScreenBounds.Center;

    private void Build(bool vertical)
    {
        _content = new InfiniteScrollContent { vertical = vertical, itemSpacing = 10 };
        // A column hangs from the window's top edge and grows downwards, a row is centred; the
        // items use the same anchor.
        SceneObject content = new("Content") { Components = { Area.At(0.5f, vertical ? 1 : 0.5f, 0, 0, 500, 0, new Vector2(0.5f, vertical ? 1 : 0.5f)), _content } };
        foreach (char name in "ABCDE")
            content.Children.Add(Item(name.ToString(), vertical ? 1 : 0.5f));
        _game.Stage.Scene.Children.Add(new SceneObject("Canvas")
        {
            Components = { new Canvas() },
            Children =
            {
                new("Window")
                {
                    // Without gliding the content stops with the finger, so places can be measured
                    // right after a drag.
                    Components = { Area.At(0.5f, 0.5f, 0, 0, 500, 350), new ScrollList { Content = content.Get<Area>()!, Glide = 0 }, new InfiniteScroll() },
                    Children = { content },
                },
            },
        });
        _game.Run(0.1f);
    }
}
