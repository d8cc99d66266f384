/*
 * Builds the furniture panel of a scene's screen as two sibling parts: a moving strip with the
 * product column and, if wanted, the row of rooms, and a handle that is moved on its own. Build
 * makes the panel first, because the handle, the set panel and the row's helper all hold a
 * reference to it. The handle in turn writes its button back into the panel, so the two are wired
 * both ways. Panel and handle go through Slow and so share one timing. Without rooms the column
 * starts higher.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The furniture that waits to be put up: a column at the right edge, the rooms above it, and the button that moves all aside.</summary>
public static class Inventory
{
    /// <summary>
    /// Distances down from the upper edge: the row begins at 108 and is 104 high, so it ends at
    /// 212, two units above the column at 214.
    /// </summary>
    private const float Top = 214, TopWithoutRooms = 124, RoomsTop = 108, RoomsWide = 308;

    /// <summary>Far enough to be gone with its shadow.</summary>
    private const float Aside = 340;

    /// <param name="hasRooms">Off, the column takes the place of the row too.</param>
    /// <param name="shops">It makes room for them.</param>
    public static SceneObject Build(bool hasRooms, SceneObject? shops = null)
    {
        float top = hasRooms ? Top : TopWithoutRooms;
        ProductColumn column = new("lagoon", top, "sign-furniture");
        // Null without rooms, and the null is passed on: the panel and the set panel then have no
        // room buttons.
        SceneObject? rooms = hasRooms ? Rooms() : null;
        UIProductCollectionPanel panel = Slow(new UIProductCollectionPanel
        {
            _parent = column.Items, _scrollRect = column.List, _roomTypeBtnsPanel = rooms?.GetBelow<RoomTypeBtnsPanel>(),
            _hiddenPos = new Vector2(Aside, 0), _supermarketPanel = shops?.Get<SupermarketPanel>(),
        });
        SceneObject moving = new("Moving")
        {
            Components =
            {
                new Area
                {
                    // The anchors span the right edge from bottom to top, so the height follows
                    // the parent and only the width is given.
                    AnchorMin = new Vector2(1, 0), AnchorMax = Vector2.One, Pivot = Vector2.One, Size = new Vector2(RoomsWide + ProductColumn.Margin, 0),
                },
                panel, new UIPanelSound { _soundsHide = ["SFX_panel_hidden_whoosh"] }, Recommended(hasRooms),
            },
            Children = { column.Root },
        };
        SceneObject handle = Handle(panel, top);
        if (rooms is not null)
        {
            moving.Children.Add(rooms);
            // The rise is 214 - 124 = 90, the distance between the column's two possible tops.
            moving.Components.Add(new RoomsOnlyToChoose { _panel = panel, _rooms = rooms, _column = column.Root.Get<Area>()!, _handle = handle.Get<UIPanelBase>()!, _rise = Top - TopWithoutRooms });
        }

        // It collects the set buttons from what already hangs below the moving part, so the row
        // has to be added before this.
        moving.Components.Add(new RoomSetPanel
        {
            _uIProductCollectionPanel = panel, _roomTypeBtns = panel._roomTypeBtnsPanel, _roomSetSOs = [.. RoomSets.Values],
            _roomSetUIGOs = moving.GetAllBelow<RoomSetUIGO>(alsoInactive: true),
        });
        // The wrappers are named after their parts. The garden looks up "Place of Handle" by that
        // name, so renaming the handle breaks the lookup.
        return new SceneObject("Inventory") { Components = { Area.Filling() }, Children = { Place(moving), Place(handle) } };
    }

    /// <summary>Something else may push it aside as a whole.</summary>
    private static SceneObject Place(SceneObject part) => new($"Place of {part.Name}") { Components = { Area.Filling() }, Children = { part } };

    /// <summary>One thing of each of the first rooms, or two for the garden.</summary>
    private static UIProductCollectionPanelAdderNotBought Recommended(bool isHouse) => new()
    {
        _countToAdd = isHouse ? 1 : 2,
        _roomSetSOs = isHouse ? [.. RoomSets.Sets.Take(4).Select(static set => set.Value)] : [RoomSets.Of(RoomType.Outdoors)],
    };

    /// <summary>Stays at the edge of the screen when the panel is away.</summary>
    private static SceneObject Handle(UIProductCollectionPanel panel, float top)
    {
        SceneObject arrow = Ui.Picture("Arrow", "icon-drawer", Area.At(0.5f, 0.5f, 0, 2, 44, 44));
        UIProductCollectionButtonShowHide work = new() { _uIProductCollectionPanel = panel, _arrow = arrow, _hideRot = default, _showRot = new Vector3(0, 0, 180) };
        // Begins half turned, matching the turn that goes with a shown panel.
        arrow.LocalTurn = work._showRot;
        SceneObject button = Ui.Button("Open inventory", "button-lagoon", Area.At(0.5f, 0.5f, 0, 0, 84, 89), work);
        button.Children.Add(arrow);
        panel._showHideButton = work;
        // Both spots have the same height, so it only slides sideways: with rooms y is -214 - 62 =
        // -276, without them -186.
        UIProductCollectionButtonShowHideBlocker handle = Slow(new UIProductCollectionButtonShowHideBlocker
        {
            _buttonBase = work, _productPanel = panel,
            _shownPos = new Vector2(-ProductColumn.Margin - ProductColumn.Wide - 12, -top - 62), _hiddenPos = new Vector2(-52, -top - 62),
        });
        // Set afterwards, because button and handle refer to each other and the handle needs the
        // button to be made.
        work.Panel = handle;
        return new SceneObject("Handle") { Components = { Area.At(1, 1, 0, 0, 84, 89), handle, new ComesWithFreePlay { _panel = panel } }, Children = { button } };
    }

    /// <summary>Both move alike, and exactly as far as they are told.</summary>
    private static T Slow<T>(T panel) where T : UIPanelBase
    {
        (panel._easeShow, panel._tweenShowDuration, panel._tweenHideDuration, panel._ignoreHiddenWithSafeArea) = (Ease.BackOut, 0.5f, 0.35f, true);
        return panel;
    }

    /// <summary>Pressed, a room shows only its own furniture.</summary>
    private static SceneObject Rooms()
    {
        SceneObject row = new("Rooms")
        {
            Components = { Area.At(0, 0.5f, 0, 0, 0, 86, new Vector2(0, 0.5f)), new Stack { Spacing = 2, FitsContent = true, Padding = new Vector4(2, 0, 2, 0) } },
        };
        foreach ((RoomType room, string picture) in HouseRooms.InOrder)
        {
            // A room's sets come right after its own button, which keeps them beside it in the
            // row.
            row.Children.Add(Room(room, picture));
            foreach (SceneObject set in SetButtons.Of(room))
                row.Children.Add(set);
        }

        row.Components.Add(new RoomTypeBtnsPanel());
        return new SceneObject("Row of rooms")
        {
            Components = { Area.At(1, 1, -ProductColumn.Margin, -RoomsTop, RoomsWide, 104, ProductColumn.UpperRight), new Image("ui/plate") },
            Children = { ProductColumn.Window("Window", row, new Vector2(-17, -10), isColumn: false), Ui.Picture("Frame", "plate-frame", Area.Filling()) },
        };
    }

    private static SceneObject Room(RoomType room, string picture)
    {
        SceneObject chosen = Ui.Picture("Chosen", "tile-frame-chosen", Area.Filling());
        // The window is 80 - 15 = 65 wide and 82 - 19 = 63 high, so the picture of 94 by 94 is
        // larger and gets clipped. The picture ignores touches, so that they reach the button.
        SceneObject inside = new("Inside")
        {
            Components = { new Area { AnchorMin = default, AnchorMax = Vector2.One, Size = new Vector2(-15, -19), Spot = new Vector2(0, 2) }, new Clip() },
            Children = { new("Room") { Components = { Area.At(0.5f, 0.5f, 0, 0, 94, 94), new Image("room-" + picture) { KeepAspect = true, CatchesTouches = false } } } },
        };
        return new SceneObject(picture)
        {
            Components =
            {
                Area.At(0.5f, 0.5f, 0, 0, 80, 82), new Image("ui/tile"), new Button(), new ButtonClickSound(),
                new PanelSortingButtonPackType { _roomType = room, _buttonPressedImage = chosen.Get<Image>()! },
            },
            Children = { inside, Ui.Picture("Frame", "tile-frame", Area.Filling()), chosen },
        };
    }
}
