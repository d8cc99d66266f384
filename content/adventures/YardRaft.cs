/*
 * Builds two steps of the work on the raft. Logs lays three loose logs in the grass and three
 * places on the blocks, joined by numbers that start at 1. Sail puts up the mast, the sail with
 * its beam, the cord that is pulled and a string of pennants, and gives the sail out so that paint
 * and stars can hang under it. Both methods add their objects to the given scene and return a step
 * that refers to the same instances.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.CrossingRiver;
using Leaflock.Game.Oru_Tessal;
using Leaflock.Game.Yard;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The raft itself: three logs on blocks, a mast, a bed sheet.</summary>
internal static class YardRaft
{
    /// <summary>Where the sail's lower edge is.</summary>
    public const float SailFoot = -1.15f;

    /// <summary>Of the sail, from edge to edge.</summary>
    public const float SailHeight = 3.4f;

    /// <summary>
    /// Pennants is a float because it shares this declaration, hence the cast where it serves as an
    /// index. Mast and log heights are measured before scaling.
    /// </summary>
    private const float LowestLog = -2.9f, LogHeight = 0.47f, LooseSize = 0.6f, MastFoot = -1.9f, MastSize = 1.1f, MastHeight = 4.6f, Pennants = 12;

    /// <summary>
    /// Its length sets how many logs and places there are. Another entry needs another yard-log
    /// picture, numbered from 1.
    /// </summary>
    private static readonly Vector2[] _grass = [new(-4.6f, -2.6f), new(4.5f, -3.3f), new(-4.4f, -3.45f)];

    public static LogsStep Logs(SceneObject scene)
    {
        foreach (float x in (float[])[-2.1f, 0, 2.1f])
            scene.Children.Add(Lively.Picture("yard-block", x, LowestLog - 0.42f, 1, RaftYard.Logs - 2, 1));
        List<RaftPartSlot> slots = [];
        for (int i = 0; i < _grass.Length; i++)
        {
            // The spread copies the list as it stands now, so a place depends on the ones below
            // it: the first on none, the second on one, the third on two. Passing the list itself
            // would make each place depend on all three, itself included.
            RaftPartSlot slot = Place(i, [.. slots]);
            slots.Add(slot);
            scene.Children.Add(slot.Owner);
        }

        // Select passes the index as the second argument, and Log makes the id from it.
        YardLog[] logs = [.. _grass.Select(Log)];
        foreach (YardLog log in logs)
            scene.Children.Add(log.Owner);
        return new LogsStep { _thought = Pictures.Get("adventures/yard-think-logs")!, _logs = logs, _slots = [.. slots] };
    }

    public static SailStep Sail(SceneObject scene, out SceneObject sail)
    {
        // The cord's way is straight up, 3 units long at one x. The handle starts exactly at its
        // beginning.
        SceneObject from = new("Cord's start", 3.35f, -1.5f), to = new("Cord's end", 3.35f, 1.5f), beam = Lively.Picture("yard-beam", 0, 0, 1, RaftYard.Sail + 4, 1);
        // Left and right become children of the beam and travel with it. The mast top stays in the
        // scene, at -1.9 + 4.6 * 1.1 = 3.16; change the mast's size and the pennants follow.
        SceneObject left = new("Left end", -2.75f, 0), right = new("Right end", 2.75f, 0), top = new("Mast top", 0, MastFoot + MastHeight * MastSize);
        beam.Children.Add(left);
        beam.Children.Add(right);
        SliderMechanic cord = new() { _from = from, _to = to, _onDragSound = RaftYard.Effect("drag_loop"), _onDragDoneSound = RaftYard.Effect("piece_set"), _finishMoveOffset = 0.3f };
        SceneObject handle = new("Cord", from.Place.X, from.Place.Y)
        {
            Active = false, Components = { new Sprite("adventures/yard-bead") { Order = RaftYard.Pots }, new CircleCollider { IsTrigger = true, Radius = 0.7f }, cord },
        };
        SceneObject line = new("Cord's line") { Active = false, Components = { new Line { Width = 0.07f, Tint = Color.Hex("#c9a77c"), Order = RaftYard.Sail + 6 } } };
        // The origin is the sail's lower edge, so whatever hangs under the sail counts its height
        // from there upwards.
        sail = new SceneObject("Sail", 0, SailFoot) { Children = { Lively.Picture("yard-sail", 0, 0, 1, RaftYard.Sail, 1) } };
        SceneObject pennants = Bunting(out Rope rope);
        foreach (SceneObject added in (SceneObject[])[Lively.Picture("yard-mast", 0, MastFoot, MastSize, RaftYard.Mast, 1), sail, beam, top, pennants, from, to, handle, line])
            scene.Children.Add(added);
        // Three points of the rope are tied: the first to the beam's left end, the middle one to
        // the mast top, the last to the right end. This relies on the order in which Bunting fills
        // _ignoredPoints.
        return new SailStep
        {
            _thought = Pictures.Get("adventures/yard-think-sail")!, _props = [handle], _cord = cord, _sail = sail, _beam = beam, _sailHeight = SailHeight, _cordLine = line.Get<Line>()!,
            _mastTop = top.Place, _tied = [(rope._ropeTransforms[0], left), (rope._ignoredPoints[0], top), (rope._ignoredPoints[1], right)],
        };
    }

    /// <summary>From one end of the beam over the mast to the other.</summary>
    private static SceneObject Bunting(out Rope rope)
    {
        SceneObject bunting = new("Pennants", 0, 3);
        // Twenty-five points make 24 pieces of 0.245, so the string is 5.88 long, 2.94 on either
        // side of the mast.
        rope = new Rope { _gravityVector = new Vector2(0, -0.25f), _ropeSegmentLength = 0.245f, _lineWidth = 0.045f };
        for (int i = 0; i <= 2 * Pennants; i++)
        {
            SceneObject point = new($"Point {i}");
            // Odd points carry a pennant, twelve in all. The four pictures take turns: points 1,
            // 3, 5, 7 get 1 to 4, and point 9 gets 1 again. The ends and the middle are even and
            // stay bare, so no pennant hangs on a tied point.
            if (i % 2 == 1)
                point.Components.Add(new Sprite($"adventures/yard-pennant-{i / 2 % 4 + 1}") { Order = RaftYard.Sail + 8 });
            bunting.Children.Add(point);
            rope._ropeTransforms.Add(point);
        }

        // The middle is index 12 and the last is 24. This has to come after the loop, when the
        // points exist, and in this order, because Sail reads the two by index.
        rope._ignoredPoints = [rope._ropeTransforms[(int)Pennants], rope._ropeTransforms[^1]];
        bunting.Components.Add(new Line { Tint = Ui.Milk, Order = RaftYard.Sail + 7 });
        bunting.Components.Add(rope);
        return bunting;
    }

    /// <summary>
    /// The outline is the log's own picture, fully transparent, lying where the log will go. A
    /// higher place gets a lower order, so each log is drawn behind the one beneath it.
    /// </summary>
    private static RaftPartSlot Place(int number, List<RaftPartSlot> below)
    {
        Picture picture = Pictures.Get($"adventures/yard-log-{number + 1}")!;
        Sprite outline = new() { Picture = picture, Order = RaftYard.Logs - number, Tint = Color.White.Fade(0) };
        // The number must equal the id that Log gives, or no log fits. The boxes of the three
        // places overlap widely, so it is the list of places below that settles which one is next.
        RaftPartSlot slot = new() { _requiredMatchItemID = number + 1, _detailIcon = picture, _targetSpriteRender = outline, _dependentSlots = below };

        // Wherever a small hand lets go of a log over the raft, it is meant for the next place.
        _ = new SceneObject($"Place {number + 1}", 0, LowestLog + number * LogHeight)
        {
            Components = { new BoxCollider { IsTrigger = true, Size = new Vector2(6, 5.4f), Offset = new Vector2(0, 1.9f) }, slot }, Children = { new("Log") { Components = { outline } } },
        };
        return slot;
    }

    /// <summary>
    /// Drawn at 0.6 while it lies in the grass. The box shrinks with it, from 5.4 by 1.25 to 3.24
    /// by 0.75.
    /// </summary>
    private static YardLog Log(Vector2 place, int number)
    {
        Sprite picture = new($"adventures/yard-log-{number + 1}") { Order = RaftYard.Loose + number };
        YardLog log = new() { id = number + 1, doMoveBackOnFail = true, _timeOfMovingBack = 0.45f, _looseSize = LooseSize, _picture = picture };
        _ = new SceneObject($"Log {number + 1}", place.X, place.Y)
        {
            LocalScale = new Vector3(LooseSize),
            Components = { picture, new BoxCollider { IsTrigger = true, Size = new Vector2(5.4f, 1.25f) }, new DragNDropCollider { dragOffset = true, _dragSpeed = 18 }, log },
        };
        return log;
    }
}
