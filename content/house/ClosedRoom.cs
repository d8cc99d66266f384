/*
 * Covers the boys' room while it is locked. Close lays a dusk picture and a few boxes over it,
 * then adds a padlock whose RoomLock gets all that it needs to open the room: the covering
 * sprites, the floor block and the sparkles. The list of sprites is shared: Close fills it and
 * Padlock adds the glow.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The boys' room before the story opens it: dusk over everything, a few closed boxes, and a big padlock.</summary>
internal static class ClosedRoom
{
    private const float Middle = 4.5f, Up = 1.6f;
    private const int OverWallsAndWindows = 60;

    private static readonly PlanPiece[] _boxes =
        [new("box-large", 14, 1, 1, 1), new("box-small", 15, 1, 1, 1), new("box-large", 17, 1, 1, 1), new("box", 20, 3, 1, 1)];

    public static void Close(SceneObject room)
    {
        room.Components.Add(new LockedRoomProductDisabler());
        PlanPiece dusk = new("room-lock-boys", 13, 0, 10, 9);
        Sprite over = new(dusk.Art) { SortingLayer = nameof(PlanLayer.Wall), Order = OverWallsAndWindows };
        // This floor belongs to the dusk and starts switched off. RoomLock gets the same object as
        // _floor.
        FloorBlock floor = HouseFloor.Under(dusk);
        floor.Enabled = false;
        SceneObject look = new("Look") { Children = { new("Dusk", dusk.Pivot.X, dusk.Pivot.Y) { Components = { over, floor } } } };
        // Each sprite of the closed look has to be in this list, since RoomLock knows only those:
        // the dusk, the four boxes and later the glow.
        List<Sprite> parts = [over];
        foreach (PlanPiece piece in _boxes)
        {
            SceneObject box = HouseInside.Piece(piece);
            parts.Add(box.Get<Sprite>()!);
            look.Children.Add(box);
        }

        // The middle of the dusk piece, which starts at column 13 and is 10 wide and 9 deep: 13 +
        // 5 = 18 and 9 / 2 = 4.5. If that piece moves or grows, these numbers must follow.
        Vector2 middle = HousePlan.ToWorld(13 + 5, Middle, Up);
        SceneObject padlock = Padlock(parts, floor);
        padlock.Place = middle;
        room.Children.Add(new SceneObject("Closed") { Children = { look, padlock } });
    }

    private static SceneObject Padlock(List<Sprite> look, FloorBlock floor)
    {
        Sprite glow = Front("ui/glow", 0), padlock = Front("ui/padlock", 1);
        glow.Tint = Color.White.Fade(0.75f);
        Particles sparkles = new()
        {
            Pictures = Effects.Drawings("sparkle", "star"), PlayOnEnable = false, Burst = 16, Life = (0.6f, 1.1f), Speed = (1.2f, 3), Size = (0.25f, 0.5f),
            From = new Vector2(0.4f), Drag = 1.5f, SortingLayer = "Effects", Order = 2,
        };
        // The glow joins the covering sprites, while the padlock stays out of the list because
        // RoomLock holds it separately, together with its open picture.
        look.Add(glow);
        return new SceneObject("Padlock")
        {
            Components =
            {
                new BoxCollider { IsTrigger = true, Size = new Vector2(1.4f, 1.7f) }, new InputListener(),
                new RoomLock { _lockImage = padlock, _openPicture = Pictures.Get("ui/padlock-open"), _renderers = look, _sparkles = sparkles, _floor = floor },
            },
            Children =
            {
                new("Glow") { LocalScale = new Vector3(2.2f), Components = { glow } },
                new("_lockImage") { LocalScale = new Vector3(1.5f), Components = { padlock } },
                new("Sparkles") { Components = { sparkles } },
            },
        };
    }

    private static Sprite Front(string picture, int order) => new(picture) { SortingLayer = "Effects", Order = order };
}
