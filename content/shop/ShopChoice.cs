/*
 * Builds the panel on which a room is chosen, and the button that leads to it. Build makes a tile
 * for each entry of HouseRooms.InOrder, sets the tiles in a scrolling window and frames it
 * together with the SupermarketPanel that holds the shown and hidden positions. Button looks that
 * panel up in the tree it is given, so where there is a choice, Build has to run first.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>For which room does the family want to buy? Each shows itself as a picture.</summary>
public static class ShopChoice
{
    /// <summary>
    /// Height of the frame, which stands on the lower edge of the screen. The hidden position lies
    /// 60 further down than this, at -322, so the frame leaves the view with a margin.
    /// </summary>
    private const float Tall = 262;

    /// <summary>Slides in from below.</summary>
    public static SceneObject Build()
    {
        SupermarketPanel panel = new()
        {
            _shownPos = new Vector2(0, -12), _hiddenPos = new Vector2(0, -Tall - 60), _ignoreHiddenWithSafeArea = true,
            _easeShow = Ease.BackOut, _tweenShowDuration = 0.5f, _tweenHideDuration = 0.3f,
        };
        SceneObject row = new("Rooms")
        {
            Components = { Area.At(0, 0.5f, 0, 0, 0, 196, new Vector2(0, 0.5f)), new Stack { Spacing = 14, FitsContent = true, Padding = new Vector4(4, 0, 4, 0) } },
        };
        foreach ((RoomType room, string picture) in HouseRooms.InOrder)
            row.Children.Add(Room(room, picture));
        SceneObject window = ProductColumn.Window("Window", row, new Vector2(-32, -36), isColumn: false);
        window.Components.Add(new AutoScrollShop());
        Area below = new() { AnchorMin = default, AnchorMax = new Vector2(1, 0), Pivot = new Vector2(0.5f, 0), Size = new Vector2(-40, Tall) };
        SceneObject frame = Ui.Panel("Choice of shop", "apricot", below, panel, window,
            Ui.Button("Close", "button-close", Area.At(1, 1, -24, -4, 84, 89), new UIButtonHidePanel { _panel = panel }));
        frame.Components.Add(new OnlyWhileShown { _panel = panel, _content = window });
        return frame;
    }

    /// <summary>Leads to the choice, or where there is only one shop, right there.</summary>
    public static SceneObject Button(SceneObject? choice, RoomType only = RoomType.None)
    {
        // The button itself isn't needed, since the components added here do the work. Without a
        // choice _shopPanel stays null, and UIPanelSelectShopGoTo gets the one room to go to.
        SceneObject button = Ui.Button("To the shop", "button-shop", Area.At(0.5f, 0.5f, 0, 0, 88, 93), out _);
        button.Components.Add(new UILocationButton { _shopButton = true, _shopPanel = choice?.Get<SupermarketPanel>() });
        if (choice is null)
            button.Components.Add(new UIPanelSelectShopGoTo { _roomType = only });
        return button;
    }

    /// <summary>
    /// Splits what is sold for a room by footing, on the wall or not. Several rows may share a
    /// type, hence Distinct; a type with both kinds of footing lands in both lists.
    /// </summary>
    private static HolderTypeFurnitureButton Sells(RoomType room) => new()
    {
        roomType = room,
        floorFurnitureTypes = [.. RoomShapes.SoldFor(room).Where(static row => !row.Footing.IsOnWall).Select(static row => row.Type).Distinct()],
        wallFurnitureTypes = [.. RoomShapes.SoldFor(room).Where(static row => row.Footing.IsOnWall).Select(static row => row.Type).Distinct()],
    };

    /// <summary>
    /// The room goes to the component that opens the shop and to the one that lists its furniture
    /// types, and both must get the same. The word in picture names the tile and, after "room-",
    /// its drawing.
    /// </summary>
    private static SceneObject Room(RoomType room, string picture) => new(picture)
    {
        Components =
        {
            Area.At(0.5f, 0.5f, 0, 0, 188, 196), new Image("ui/tile"), new Button { PressedPicture = Pictures.Get("ui/tile-chosen") },
            new ButtonClickSound(), new UIPanelSelectShopGoTo { _roomType = room },
            Sells(room), new ChangerImageButton { spritePurple = Pictures.Get("ui/tile-wanted") },
        },
        Children = { new("Room") { Components = { Area.At(0.5f, 0.5f, 0, 3, 166, 166), new Image("room-" + picture) { KeepAspect = true, CatchesTouches = false } } } },
    };
}
