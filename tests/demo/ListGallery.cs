/*
 * Builds a room with five lists: an endless column and row, a carousel that snaps to a tile, an
 * inventory to drag from, and a row of room buttons. All but the buttons go through Window, which
 * puts the items into a clipped scroll list within a frame and adds the components that make that
 * list special. Tile draws one entry, and the entries are the same pictures in each of these
 * lists. Window returns the frame, so callers place that and look below it for the scroll list.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.Scripts.BaseComponent;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Lists without an end, a row that comes to rest, and furniture to pull out of its list.</summary>
internal static class ListGallery
{
    /// <summary>
    /// Each name serves both as the tile's name and as its picture.
    /// </summary>
    private static readonly string[] _things = ["armchair-coral", "armchair-honey", "armchair-lilac", "sofa-berry", "sofa-leaf", "fridge-mint", "stove"];

    public static SceneObject Build()
    {
        SceneObject choice = Rooms(), inventory = Inventory(), column = Endless(vertical: true), row = Endless(vertical: false);
        Vector2 left = new(-520, 0);
        // Shown and hidden place are the same, so the column stays at the left whether the panel
        // counts as shown or not.
        column.Components.Add(new DefaultMovePanel { _shownPos = left, _hiddenPos = left, _autoShowOnStart = true });
        column.Components.Add(new UIPanelAutoScrollNoAction());
        row.LocalPlace = new Vector2(10, 290);
        return PanelGallery.Room("ListGallery", column, row, Carousel(), inventory, choice);
    }

    /// <summary>
    /// One flag picks the axis, the anchors, the spacing and the window's size together, so they
    /// can't disagree. The work is split in two: InfiniteScrollContent sits on the items,
    /// InfiniteScroll on the window around them.
    /// </summary>
    private static SceneObject Endless(bool vertical)
    {
        SceneObject items = new("Items")
        {
            Components = { Area.At(0.5f, vertical ? 1 : 0.5f, 0, 0, vertical ? 130 : 800, 0), new InfiniteScrollContent { vertical = vertical, itemSpacing = vertical ? -10 : 10 } },
        };
        foreach (string thing in _things)
            items.Children.Add(Tile(thing, vertical ? 1 : 0.5f));

        return Window(vertical ? "Column" : "Row", items, vertical ? new Vector2(130, 500) : new Vector2(800, 130), vertical, new InfiniteScroll());
    }

    private static SceneObject Carousel()
    {
        SceneObject[] tiles = [.. _things.Select(static thing => Tile(thing, 0.5f))];
        SceneObject items = new("Items") { Components = { Area.At(0.5f, 0.5f, 0, 0, 10, 130) } };
        foreach (SceneObject tile in tiles)
            items.Children.Add(tile);

        // The window needs this component when it is built, but the snapping needs the window's
        // scroll list. So the listener comes first, then the window, then the snapping, and Row is
        // set last to close the circle.
        Fingers fingers = new();
        SceneObject window = Window("Carousel", items, new Vector2(560, 130), vertical: false, fingers);
        window.LocalPlace = new Vector2(60, 60);
        ScrollList scroll = window.GetBelow<ScrollList>()!;
        scroll.Endless = true;
        // The objects listed here are the very tiles that lie under the items, and the first of
        // them also serves as the template.
        SnapScrolling snap = new() { panOffset = 20, snapSpeed = 12, scaleSpeed = 12, scaleOffset = 4, _itemTemplate = tiles[0].Get<Area>()!, _scrollRect = scroll, _allObjects = tiles };
        items.Components.Add(snap);
        items.Components.Add(new SnapResortSiblings());
        fingers.Row = snap;
        return window;
    }

    private static SceneObject Inventory()
    {
        // Seven tiles of 122 with six gaps of 10 take 914 of the 940. An eighth would need 1046,
        // so the height has to grow with the list.
        SceneObject items = new("Items") { Components = { Area.At(0.5f, 1, 0, 0, 130, 940, new Vector2(0.5f, 1)), new Stack { Vertical = true, Spacing = 10 } } };
        foreach (string thing in _things)
        {
            SceneObject tile = Tile(thing, 1);
            tile.Components.Add(new Button());
            tile.Components.Add(new ProductUIGO { _decorConfig = new ProductSO { _roomTypes = [RoomType.Hall] } });
            UISelectProductByDrag drag = new();
            // The handler gets the item that was dragged, so one static function does for all
            // tiles.
            drag.OnSelectByDrag += static item => item.Owner.PunchScale(new Vector3(0.3f), 0.5f, 6, 1);
            tile.Components.Add(drag);
            items.Children.Add(tile);
        }

        SceneObject window = Window("Inventory", items, new Vector2(130, 500), vertical: true, new ScrollDragController());
        window.LocalPlace = new Vector2(540, 0);
        return window;
    }

    private static SceneObject Rooms()
    {
        SceneObject rooms = new("Rooms") { Components = { Area.At(0.5f, 0, 0, 80, 460, 110), new Stack { Spacing = 12 } } };
        foreach ((string picture, RoomType room) in new[] { ("drop", RoomType.Bathroom), ("apple", RoomType.Kitchen), ("heart", RoomType.BedroomParents), ("garden", RoomType.Outdoors) })
        {
            // The star is handed to the button's component, which needs the image, and also
            // becomes a child, without which it wouldn't be in the tree.
            SceneObject chosen = Ui.Picture("Chosen", "star-lit", Area.At(1, 1, -12, -12, 46, 46));
            SceneObject button = Ui.Button("", "button-" + picture, Area.At(0.5f, 0.5f, 0, 0, 92, 98), new PanelSortingButtonPackType { _roomType = room, _buttonPressedImage = chosen.Get<Image>()! });
            button.Children.Add(chosen);
            rooms.Children.Add(button);
        }

        rooms.Components.Add(new RoomTypeBtnsPanel());
        return rooms;
    }

    /// <summary>
    /// The list fills the frame less 12 on each side, and the frame is 24 larger than asked, so the
    /// inside keeps the wanted size: 130 by 500 gives a frame of 154 by 524. The clear image shows
    /// nothing but gives fingers something to hold between the tiles.
    /// </summary>
    private static SceneObject Window(string name, SceneObject items, Vector2 size, bool vertical, params Component[] work)
    {
        SceneObject window = new(name)
        {
            Components =
            {
                Area.Filling(12), new Image { Tint = Color.Clear }, new Clip(),
                new ScrollList { Content = items.Get<Area>()!, Vertical = vertical, Horizontal = !vertical },
            },
            Children = { items },
        };
        foreach (Component component in work)
            window.Components.Add(component);
        return new SceneObject("Frame") { Components = { Area.At(0.5f, 0.5f, 0, 0, size.X + 24, size.Y + 24), new Image("ui/plate") }, Children = { window } };
    }

    private static SceneObject Tile(string thing, float anchorY)
    {
        SceneObject tile = new(thing) { Components = { Area.At(0.5f, anchorY, 0, 0, 120, 122), new Image("ui/tile") } };
        // The picture lets touches through, so that they land on the tile itself, where the button
        // and the drag components are.
        tile.Children.Add(new("Picture") { Components = { Area.Filling(14), new Image(thing) { KeepAspect = true, CatchesTouches = false } } });
        return tile;
    }

    /// <summary>Tells the row when a finger has it.</summary>
    private sealed class Fingers : Component, IPointerBeginDrag, IPointerEndDrag
    {
        /// <summary>
        /// Empty until Carousel has made the snapping; a drag before that would fail.
        /// </summary>
        public SnapScrolling Row { get; set; } = null!;

        public void OnPointerBeginDrag(Pointer pointer) => Row.Scrolling(true);

        public void OnPointerEndDrag(Pointer pointer) => Row.Scrolling(false);
    }
}
