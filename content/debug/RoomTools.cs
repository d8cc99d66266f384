/*
 * Hangs a board in each room that has a RoomSetController: the room's name on top, its furniture
 * sets between, and a button to clear it below. Join leaves a builder with each room, and Build
 * looks up the spot, picks the sets and sizes the board to them. The boards are canvases within
 * the world, so each has a collider of matching size. The rows for the sets come from one
 * template, which All lists as a resource.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Hangs in each room: its sets of furniture at one tap, and a broom for all that stands there.</summary>
internal static class RoomTools
{
    private const float Wide = 230, Row = 50, Gap = 5;

    /// <summary>
    /// Each room type that a controller can have needs an entry, since Build reads this without a
    /// check and a missing key throws.
    /// </summary>
    private static readonly Dictionary<RoomType, Vector2> _places = new()
    {
        // Where at most a window or a tree lies behind them.
        [RoomType.Kitchen] = HousePlan.ToWorld(11.5f, 0, 5.6f),
        [RoomType.QXRoom] = HousePlan.ToWorld(18, 0, 5.4f),
        [RoomType.Hallway] = HousePlan.ToWorld(26, 0, 5.4f),
        [RoomType.DraffRoom] = HousePlan.ToWorld(34, 0, 5.4f),
        [RoomType.Bathroom] = HousePlan.ToWorld(0, 12, 5.4f),
        [RoomType.BedroomParents] = HousePlan.ToWorld(0, 22, 5.4f),
        [RoomType.YelvaBedroom] = HousePlan.ToWorld(0, 32, 5.4f),
        [RoomType.Hall] = HousePlan.ToWorld(28.5f, 15.5f),
        [RoomType.Outdoors] = HousePlan.ToWorld(0, 10, 3.2f),
    };

    /// <summary>
    /// One template serves the sets of all rooms; DebugRoomSO receives it together with the list
    /// that is to hold the rows.
    /// </summary>
    private static readonly Template<DebugRoomSOItem> _set = new("Debug/RoomSet", static () => Button("Set", new DebugRoomSOItem(), 0.5f, Color.White));

    public static Resource[] All => [_set];

    /// <summary>Gives the rooms of a scene their tools.</summary>
    public static void Join(SceneObject scene)
    {
        // The builder keeps the controller and asks it for its room type when it runs, not here.
        foreach (RoomSetController room in scene.GetAllBelow<RoomSetController>())
            room.Owner.Children.Add(DebugTools.Place(() => Build(room.RoomType)));
    }

    private static SceneObject Build(RoomType room)
    {
        // A room without sets gets an empty list and still has its name and the clear button.
        List<RoomSetSO> sets = [.. RoomSets.Values.Where(set => set.RoomType == room)];
        // Two rows are added to the sets, for the name and for clearing, with a gap around each.
        // Four sets give 6 * 55 + 5 = 335 in height and 240 in width; the collider takes a
        // hundredth of that, 2.4 by 3.35.
        Vector2 size = new(Wide + 2 * Gap, (sets.Count + 2) * (Row + Gap) + Gap);
        SceneObject list = new("Sets") { Components = { Area.Filling(), new Stack { Vertical = true, Spacing = Gap }, new DebugRoomSets() } };
        return new SceneObject($"Tools of {room}")
        {
            Place = _places[room],
            Components =
            {
                new Canvas { InWorld = true, SortingLayer = "UI", Reference = size },
                new BoxCollider { IsTrigger = true, Size = size / 100 },
                new MouseDrag { isStay = true, _leavesViewAlone = true, isCastOnlyUpperCollider = true, dragDelta = default },
                new InputListener { _ignoreInputIfOverUI = false },
                new DebugRoomSO { _roomSetSOs = sets, _src_debugRoomSOItem = _set, _parent = list, _keptFree = HouseGrids.Doorways },
                new DebugRoomRoot(),
            },
            Children =
            {
                new("Plate") { Components = { Area.Filling(), new Image("ui/plate") { Tint = Ui.Ink.Fade(0.75f) } } },
                Button(room.ToString(), new DebugUnlockRoomButton(), 1, Color.Clear, Ui.Milk), list, Button("Clear", new DebugButtonClearRoom(), 0, Ui.Milk),
            },
        };
    }

    /// <param name="edge">0 for the lower one, 1 for the upper one.</param>
    private static SceneObject Button(string label, UIButtonBase work, float edge, Color tint, Color? ink = null) => new(label)
    {
        Components =
        {
            Area.At(0.5f, edge, 0, edge == 0 ? Gap : -Gap, Wide, Row, new Vector2(0.5f, edge)), new Image("ui/plate") { Tint = tint }, new Button(), new ButtonClickSound(), work,
        },
        Children = { Ui.Text("Label", label, Area.Filling(6), 30, ink) },
    };
}
