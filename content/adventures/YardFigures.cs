/*
 * Builds the step in which stars are drawn on the sail with a finger. For each entry of _stars
 * there is a gesture to trace and a picture of the star, kept in the same order, so one index
 * means the same star in both. Star hangs them at the middle of the sail and returns the StarStep
 * with references to them; Figure builds one gesture from its tips, chalk, touch sheet and lines.
 * The parts of a figure know each other by reference, so what is wired must be the same instance
 * that hangs in the tree.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Minigame2;
using Leaflock.Game.TrickGestureSpace;
using Leaflock.Game.Yard;
using Leaflock.Host;
using Point = Leaflock.Game.TrickGestureSpace.Point;
using Pointer = Leaflock.Game.TrickGestureSpace.Pointer;

namespace Leaflock.Content;

/// <summary>Stars with five, seven and eight tips, each drawn in one stroke.</summary>
internal static class YardFigures
{
    /// <summary>
    /// Base for one figure's layers: lines at 0, glow of a tip 1, its picture 2, the ring 3, the
    /// chalk 4 and the touch sheet 5. The star pictures lie far lower, at Sail + 2, just over the
    /// paint.
    /// </summary>
    private const int Order = RaftYard.Sail + 10;
    /// <summary>
    /// Reach is the radius in which a tip is hit. With seven tips, neighbours are about 1.23 apart,
    /// so circles of 0.6 just miss each other; with eight they are about 1.09 apart and overlap a
    /// little. A larger Reach or a smaller Radius brings more overlap.
    /// </summary>
    private const float Radius = 1.42f, Reach = 0.6f;

    /// <summary>How many tips, and how many further on the stroke goes.</summary>
    private static readonly (int Tips, int Next)[] _stars = [(5, 2), (7, 3), (8, 3)];

    /// <summary>
    /// The sail's origin is its lower edge, so everything goes under an object half the sail's
    /// height up, at 1.7. It hangs under the sail and moves along with it.
    /// </summary>
    public static StarStep Star(SceneObject sail)
    {
        TrickGesture[] figures = [.. _stars.Select(static star => Figure(star.Tips, star.Next))];
        Sprite[] drawings = [.. _stars.Select(static star => new Sprite($"adventures/yard-star-{star.Tips}") { Order = RaftYard.Sail + 2 })];
        MovingSound chalk = new() { _clip = RaftYard.Effect("brush_loop") };
        TrickGestureManager manager = new() { trickGestures = figures, timeToHideGesture = 0.6f };
        SceneObject middle = new("Stars", 0, YardRaft.SailHeight / 2) { Components = { manager, chalk } };
        // The pictures start inactive, so the sail looks empty until a star is shown.
        foreach (Sprite drawing in drawings)
            middle.Children.Add(new SceneObject("Star") { Active = false, Components = { drawing } });
        // Each figure is itself inactive and sits in an active wrapper, so switching the figure on
        // is enough to show it.
        foreach (TrickGesture figure in figures)
            middle.Children.Add(new SceneObject("Figure") { Children = { figure.Owner } });
        sail.Children.Add(middle);
        return new StarStep { _thought = Pictures.Get("ui/star-lit")!, _figures = manager, _drawings = drawings, _chalk = chalk };
    }

    /// <summary>
    /// Returns the gesture component; its object, with all children, is reached through Owner.
    /// </summary>
    private static TrickGesture Figure(int tips, int next)
    {
        SceneObject points = new("Points") { Components = { new PointsController() } }, start = new("Start");
        for (int i = 0; i < tips; i++)
        {
            // The tips are added in the order of the stroke and not round the circle. Five tips
            // with a step of 2 give 0, 2, 4, 1, 3. Tips and step must have no common divisor: 8
            // with 2 would visit four tips twice. Sine for x and cosine for y put the first tip at
            // the top and go clockwise.
            float turn = MathF.Tau * (i * next % tips) / tips;
            points.Children.Add(Tip(new Vector2(MathF.Sin(turn), MathF.Cos(turn)) * Radius));
        }

        // One breathing ring with three uses: it hangs under the chalk, and both the pointer and
        // the start touch refer to it.
        SceneObject zone = Lively.Move(new SceneObject("Ring") { Components = { new Sprite("fx/ring") { Order = Order + 3, Tint = Color.Hex("#2fa5b8") } } }, 1,
            new Track("") { ScaleX = Lively.Breath(1.3f, 1), ScaleY = Lively.Breath(1.3f, 1) });

        // A tap on a tip is enough.
        Pointer pointer = new() { startTouch = zone, moveSpeed = 25 };
        // The name comes from Pointer's own constant, so keep it. The body is kinematic and
        // without gravity: the chalk goes where it is put and does not fall.
        SceneObject chalk = new(Pointer.ObjectName)
        {
            Components =
            {
                new Sprite("adventures/yard-chalk") { Order = Order + 4 },
                new CircleCollider { IsTrigger = true, Radius = 0.1f }, new Body { IsKinematic = true, Gravity = 0 }, pointer,
            },
            Children = { zone },
        };

        // The whole sail: a finger may come back anywhere.
        StartTouch touch = new() { viewTouchZoneObject = zone };
        // Its sprite is wholly transparent, and its order is above the figure's other parts. The
        // box is as high as the sail.
        SceneObject sheet = new("Touch zone")
        {
            Components = { touch, new BoxCollider { IsTrigger = true, Size = new Vector2(5.4f, YardRaft.SailHeight) }, new Sprite("ui/pixel") { Order = Order + 5, Tint = Color.White.Fade(0) } },
        };
        ProgressLine progress = new();
        PointerLine band = new();
        // Inactive, so the sparkles wait until the object is switched on. Both the tree and the
        // finish component hold it.
        SceneObject burst = new("Finish") { Active = false, Components = { Effects.Sparkles(24, new Vector2(1.5f)) } };
        Game.TrickGestureSpace.Particles finish = new() { finishParticle = burst };
        TrickGesture figure = new()
        {
            pointsController = points.Get<PointsController>()!, progressLine = progress, pointerLine = band, particles = finish, pointer = pointer, startTouch = touch, startPosition = start,
        };
        // The variable is not kept, but the object is not lost: figure is among its components,
        // and Star reaches it through figure.Owner.
        _ = new SceneObject($"Star with {tips} tips")
        {
            Active = false,
            Components = { figure, finish, new TrickGestureRawEffect() },
            Children =
            {
                start, points, chalk, sheet, burst,
                new("Progress") { Components = { progress, new CurvedLineRenderer { lineWidth = 0.1f }, Stroke() } }, new("Band") { Components = { band, Stroke() } },
            },
        };
        return figure;
    }

    /// <summary>
    /// A new line on each call, because the progress and the band each carry one of their own.
    /// </summary>
    private static Host.Line Stroke() => new() { Width = 0.1f, Tint = Color.Hex("#2fa5b8"), Order = Order };

    /// <summary>
    /// The glow sits on the point itself, where Point can recolour it through mainSprite. The drawn
    /// dot is a child one order higher, so it stays as it is.
    /// </summary>
    private static SceneObject Tip(Vector2 place)
    {
        Sprite look = new("adventures/yard-point-glow") { Order = Order + 1 };
        Host.Particles sparkles = Effects.Sparkles(7, new Vector2(0.3f));
        return new SceneObject("Point", place.X, place.Y)
        {
            Components =
            {
                look, new CircleCollider { IsTrigger = true, Radius = Reach }, new CurvedLinePoint(),
                new Point { mainSprite = look, unlockEffect = sparkles, activeColor = Color.Hex("#f7b845") },
            },
            Children = { Lively.Picture("yard-point", 0, 0, 1, Order + 2, 1), new("Sparkles") { Active = false, Components = { sparkles } } },
        };
    }
}
