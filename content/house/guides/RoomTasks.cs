/*
 * Builds the panels at the right edge that show a room's progress. Cleaning and Furniture each
 * create their own contents and the component that works with them, then pass both to Frame, which
 * adds the background, the view of the room and the sliding. Sliding sets the same shown position
 * that the panels' areas start from, so Edge and Top must stay common to both.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The two panels of each room: how much is clean, and what furniture it wants.</summary>
internal static class RoomTasks
{
    /// <summary>
    /// RoomGuides uses these too: Wide tells how far the inventory moves, and Edge is the offset of
    /// the panels. Edge is negative because it counts inwards from the right.
    /// </summary>
    public const float Wide = 188, Edge = -6;
    private const float Top = -124, LowMargin = 12, CleaningTall = 330;

    /// <summary>Lower than any window shows.</summary>
    private const float Away = -1600;

    /// <summary>
    /// Step is the distance from one tile to the next, which leaves 138 - 132 = 6 between them.
    /// ShapesTop is kept free above the tiles and GiftRoom below them.
    /// </summary>
    private const float ShapesTop = 116, GiftRoom = 96, Step = 138, Tile = 132;

    public static SceneObject Cleaning(RoomType room)
    {
        Image fill = new("ui/bar-fill-leaf") { CatchesTouches = false, Fill = FillKind.Right };
        // The player can't drag this bar, and the white tint keeps it from looking disabled.
        Slider bar = new() { Bar = fill, Interactable = false, DisabledTint = Color.White };
        Label count = Count(out SceneObject number);
        SceneObject gift = Gift(), picture = new("Gift") { Components = { Area.At(0.5f, 0.5f, 0, 0, 77, 81), new Image("ui/gift") { CatchesTouches = false } } };
        gift.Children.Add(picture);
        UIPanelCleaningController work = new() { roomType = room, slider = bar, counterText = count, giftPanelGO = gift, giftPanelPos = gift.Get<Area>()! };
        // The pivot is the upper right corner, so the panel extends to the left and down from its
        // spot.
        Area place = Area.At(1, 1, Edge, Top, Wide, CleaningTall, Vector2.One);
        return Frame($"Cleaning {room}", "honey", place, room, Sliding(new UIPanelCleaningShow()), work,
            new("Broom") { Components = { Area.At(0.5f, 1, 0, -158, 92, 92), new Image("fx/tool-broom") { KeepAspect = true, CatchesTouches = false } } },
            new("Bar")
            {
                Components = { Area.At(0.5f, 1, 0, -225, 144, 38), new Image("ui/bar") { CatchesTouches = false }, bar },
                Children = { new("Fill") { Components = { Area.At(0.5f, 0.5f, 0, 0, 130, 24), fill } } },
            },
            number, gift);
    }

    public static SceneObject Furniture(RoomType room)
    {
        // Throws for a room that RoomShapes.All doesn't have; RoomGuides takes its rooms from the
        // same keys.
        Thing[] looks = RoomShapes.All[room];
        SceneObject column = new("Shapes")
        {
            Components = { Area.At(0.5f, 1, 0, -ShapesTop, Tile, looks.Length * Step, new Vector2(0.5f, 1)) },
        };
        // The shapes must be in the column before the controller is made, because it gets its
        // silhouettes by searching there.
        for (int i = 0; i < looks.Length; i++)
            column.Children.Add(Shape(looks[i], i));
        Label count = Count(out SceneObject number);
        GiftClick tap = new();
        SceneObject gift = Gift();
        gift.Children.Add(new SceneObject("Gift") { Components = { Area.At(0.5f, 0.5f, 0, 0, 77, 81), new Image("ui/gift"), tap } });
        UIPanelFurnitureController work = new()
        {
            roomType = room, productUIGOSilhouette = column.GetAllBelow<ProductUIGOSilhouette>(alsoInactive: true), counterText = count,
            giftPanelGO = gift, giftPanelPos = gift.Get<Area>()!,
        };
        // The height follows the number of shapes: three need 116 + 3 * 138 + 96 = 626, four need
        // 764. Top is negative, so LowMargin - Top is 12 + 124 = 136, the space above the panel
        // and the margin below it together.
        Area place = Area.At(1, 1, Edge, Top, Wide, ShapesTop + looks.Length * Step + GiftRoom, Vector2.One).Fitting(above: LowMargin - Top);
        SceneObject made = Frame($"Furniture {room}", "lilac", place, room, Sliding(new UIPanelShowFurniture()), work, column, number, gift);
        // Added afterwards, since Frame takes a single working component. It gets the same
        // GiftClick that sits on the gift's picture.
        made.Components.Add(new PulsationSilhouetteRippleWave { panelFurniture = work, giftClick = tap });
        return made;
    }

    private static T Sliding<T>(T panel) where T : UIPanelBase
    {
        (panel._shownPos, panel._hiddenPos, panel._ignoreHiddenWithSafeArea) = (new Vector2(Edge, Top), new Vector2(Edge, Away), true);
        (panel._easeShow, panel._tweenShowDuration, panel._tweenHideDuration) = (Ease.BackOut, 0.6f, 0.35f);
        return panel;
    }

    /// <summary>
    /// The panel and its working component sit on the outer object and all that is seen on the
    /// inner one, so OnlyWhileShown can deal with the content apart from them. The parts follow the
    /// view in the order given.
    /// </summary>
    private static SceneObject Frame(string name, string color, Area place, RoomType room, UIPanelBase panel, Component work, params SceneObject[] parts)
    {
        SceneObject content = new("Content") { Components = { Area.Filling(), new Image("ui/panel-" + color) }, Children = { View(room) } };
        foreach (SceneObject part in parts)
            content.Children.Add(part);
        return new SceneObject(name)
        {
            Components = { place, panel, work, new UIPanelSound { _soundsShow = ["SFX_panel_slide"] }, new OnlyWhileShown { _panel = panel, _content = content } },
            Children = { content },
        };
    }

    /// <summary>The middle of the room's picture.</summary>
    private static SceneObject View(RoomType room)
    {
        // Starts without a picture; PictureWhenShown gets the name instead. Its area of 178 by 178
        // is larger than the clip of 140 by 88, and hangs 8 lower, so 19 is cut off at each side,
        // 37 above and 53 below.
        Image picture = new() { KeepAspect = true, CatchesTouches = false };
        return new SceneObject("View")
        {
            Components = { Area.At(0.5f, 1, 0, -68, 140, 88), new Clip() },
            Children =
            {
                new("Room") { Components = { Area.At(0.5f, 0.5f, 0, -8, 178, 178), picture, new PictureWhenShown { _image = picture, _art = "room-" + HouseRooms.WordOf(room) } } },
                Ui.Picture("Corners", "view-corners", Area.Filling(-3)),
            },
        };
    }

    /// <summary>
    /// Counts at from 0 at the top. The middle of a tile lies at -66 - at * 138, so the first three
    /// are at -66, -204 and -342.
    /// </summary>
    private static SceneObject Shape(Thing look, int at)
    {
        Image picture = new() { KeepAspect = true, CatchesTouches = false };
        // Hidden at first, together with the tick below it. It comes before the picture among the
        // children, so the furniture stays visible over it.
        SceneObject done = Ui.Picture("Done", "tile-done", Area.Filling());
        done.Active = false;
        done.Children.Add(Ui.Picture("Tick", "tick", Area.At(1, 1, -14, -14, 52, 55)));
        return new SceneObject($"Shape {look}")
        {
            Components =
            {
                Area.At(0.5f, 1, 0, -Tile / 2 - at * Step, Tile, Tile), new Image("ui/tile"),
                new ProductUIGOSilhouette { isEnableOnStart = true, productsSO = RoomShapes.Fitting(look), silhouetteImage = picture, checkmark = done.Get<Image>()! },
            },
            Children =
            {
                done,
                new("Picture") { Components = { Area.At(0.5f, 0.5f, 0, 1, 96, 92), picture, new PictureWhenShown { _image = picture, _art = "shapes/shape-" + look.ToArt() } } },
            },
        };
    }

    /// <summary>
    /// Gives back both the label, which the controller writes to, and its object, which has to
    /// become a child of the panel. It is anchored to the lower left corner, so it stays at the
    /// foot of a panel of any height.
    /// </summary>
    private static Label Count(out SceneObject number)
    {
        number = Ui.Text("Count", "", Area.At(0, 0, 58, 60, 80, 44), 30);
        return number.Get<Label>()!;
    }

    /// <summary>Shrinks when its picture flies off.</summary>
    private static SceneObject Gift() => new("Gift place") { Components = { Area.At(0, 0, 128, 62, 77, 81) } };
}
