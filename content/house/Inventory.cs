using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Scripts.BaseComponent;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The furniture that waits to be put up: a column at the right edge, the rooms above it, and the button that moves all aside.</summary>
public static class Inventory
{
    private const float Margin = 6, Wide = 188, Top = 214, RoomsTop = 110, RoomsWide = 308, Aside = 340;

    private static readonly Vector2 _upperRight = Vector2.One;
    private static readonly (RoomType Room, string Picture)[] _rooms =
    [
        (RoomType.Hall, "hall"), (RoomType.Kitchen, "kitchen"), (RoomType.QXRoom, "boys"), (RoomType.Bathroom, "bathroom"),
        (RoomType.BedroomParents, "parents"), (RoomType.YelvaBedroom, "little"), (RoomType.Hallway, "hallway"), (RoomType.DraffRoom, "hobby"),
    ];

    public static SceneObject Build()
    {
        SceneObject items = Items(), rooms = Rooms(), list = List("Furniture", items, isColumn: true);
        list.Get<Area>()!.Size = new Vector2(-24, -28);
        list.Get<Area>()!.Spot = new Vector2(0, 2);
        UIProductCollectionPanel panel = new()
        {
            _parent = items, _scrollRect = list.Get<ScrollList>(), _roomTypeBtnsPanel = rooms.GetBelow<RoomTypeBtnsPanel>(),
            _hiddenPos = new Vector2(Aside, 0), _ignoreHiddenWithSafeArea = true, _easeShow = Ease.BackOut, _tweenShowDuration = 0.5f, _tweenHideDuration = 0.35f,
            _autoShowOnStart = true,
        };
        SceneObject column = new("Column")
        {
            Components =
            {
                Area.At(1, 1, -Margin, -Top, Wide, 400, _upperRight), new Image("ui/panel-lagoon"),
                new UIListFrame { _list = items.Get<Area>()!, _border = 36, _leastHeight = 196, _margin = 8, _emptySign = EmptySign() },
            },
            Children = { list },
        };
        column.Children.Add(column.Get<UIListFrame>()!._emptySign!);
        SceneObject moving = new("Moving")
        {
            Components =
            {
                new Area { AnchorMin = new Vector2(1, 0), AnchorMax = _upperRight, Pivot = _upperRight, Size = new Vector2(RoomsWide + Margin, 0) },
                panel, new UIPanelSound { _soundsHide = ["SFX_panel_hidden_whoosh"] }, new UIProductCollectionPanelAdderNotBought(),
            },
            Children = { rooms, column },
        };
        return new SceneObject("Inventory") { Components = { Area.Filling() }, Children = { moving, Handle(panel) } };
    }

    /// <summary>Stays at the edge of the screen when the panel is away.</summary>
    private static SceneObject Handle(UIProductCollectionPanel panel)
    {
        SceneObject arrow = Ui.Picture("Arrow", "icon-drawer", Area.At(0.5f, 0.5f, 0, 2, 44, 44));
        UIProductCollectionButtonShowHide work = new() { _uIProductCollectionPanel = panel, _arrow = arrow, _hideRot = default, _showRot = new Vector3(0, 0, 180) };
        arrow.LocalTurn = work._showRot;
        SceneObject button = Ui.Button("Open inventory", "button-lagoon", Area.At(0.5f, 0.5f, 0, 0, 84, 89), work);
        button.Children.Add(arrow);
        panel._showHideButton = work;
        UIProductCollectionButtonShowHideBlocker handle = new()
        {
            _buttonBase = work, _productPanel = panel, _shownPos = new Vector2(-Margin - Wide - 12, -Top - 62), _hiddenPos = new Vector2(-52, -Top - 62),
            _ignoreHiddenWithSafeArea = true, _easeShow = Ease.BackOut, _tweenShowDuration = 0.5f, _tweenHideDuration = 0.35f,
        };
        work.Panel = handle;
        return new SceneObject("Handle") { Components = { Area.At(1, 1, 0, 0, 84, 89), handle }, Children = { button } };
    }

    private static SceneObject Items() => new("Items")
    {
        Components =
        {
            Area.At(0.5f, 1, 0, 0, 150, 0, new Vector2(0.5f, 1)), new ScrollDragDynamicChildAddedChecker(),
            new Stack { Vertical = true, Spacing = 7, FitsContent = true, Padding = new Vector4(0, 8, 0, 4) },
        },
    };

    private static SceneObject EmptySign()
    {
        SceneObject sign = Ui.Picture("Nothing here", "sign-furniture", Area.At(0.5f, 0.5f, 0, 2, 96, 96));
        sign.Get<Image>()!.Tint = Color.White.Fade(0.3f);
        return sign;
    }

    /// <summary>Pressed, a room shows only its own furniture.</summary>
    private static SceneObject Rooms()
    {
        SceneObject row = new("Rooms")
        {
            Components = { Area.At(0, 0.5f, 0, 0, 0, 86, new Vector2(0, 0.5f)), new Stack { Spacing = 2, FitsContent = true, Padding = new Vector4(2, 0, 2, 0) } },
        };
        foreach ((RoomType room, string picture) in _rooms)
            row.Children.Add(Room(room, picture));
        row.Components.Add(new RoomTypeBtnsPanel());
        SceneObject list = List("Window", row, isColumn: false);
        list.Get<Area>()!.Size = new Vector2(-24, -10);
        return new SceneObject("Row of rooms")
        {
            Components = { Area.At(1, 1, -Margin, -RoomsTop, RoomsWide, 100, _upperRight), new Image("ui/plate") }, Children = { list },
        };
    }

    private static SceneObject Room(RoomType room, string picture)
    {
        SceneObject chosen = Ui.Picture("Chosen", "tile-frame-chosen", Area.Filling());
        SceneObject inside = new("Inside")
        {
            Components = { new Area { AnchorMin = default, AnchorMax = Vector2.One, Size = new Vector2(-15, -19), Spot = new Vector2(0, 2) }, new Clip() },
            Children = { new("Room") { Components = { Area.At(0.5f, 0.5f, 0, 0, 94, 94), new Image("room-" + picture) { KeepAspect = true, CatchesTouches = false } } } },
        };
        return new SceneObject("Room " + picture)
        {
            Components =
            {
                Area.At(0.5f, 0.5f, 0, 0, 84, 86), new Image("ui/tile"), new Button(), new ButtonClickSound(),
                new PanelSortingButtonPackType { _roomType = room, _buttonPressedImage = chosen.Get<Image>()! },
            },
            Children = { inside, Ui.Picture("Frame", "tile-frame", Area.Filling()), chosen },
        };
    }

    private static SceneObject List(string name, SceneObject items, bool isColumn)
    {
        SceneObject list = new(name)
        {
            Components =
            {
                Area.Filling(), new Image { Tint = Color.Clear }, new Clip(),
                new ScrollList { Content = items.Get<Area>()!, Vertical = isColumn, Horizontal = !isColumn },
            },
            Children = { items },
        };
        if (isColumn)
            list.Components.Add(new ScrollDragController());
        return list;
    }
}
