/*
 * Shows three kinds of line: ropes between fixed hooks and loose balls, a string through three
 * balls, and a curve through tapped points. The template builds each ball with its body before the
 * rope that refers to it, and keeps all ropes in a list for the cut and tie buttons. Dragging
 * comes from the shared Ball method; only the rope balls also get a body, which is switched
 * between held and falling. The curve grows through the nested PathByTaps component on the grass.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.Pallumera;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// Balls on ropes that swing when they are dragged and let go, a string that three balls hold, and a path that grows smoothly
/// where one taps.
/// </summary>
internal static class RopeGallery
{
    public static readonly Template<SceneObject> Template = new("Scenes/RopeGallery", static () =>
    {
        // The bar is 6 wide around x -3.4, so it spans -6.4 to -0.4 and lies behind all three
        // hooks, at x -5.4, -3.4 and -1.4. Moving the ropes means moving the bar.
        SceneObject branch = new("Branch", -3.4f, 3.6f) { Components = { new Body { IsKinematic = true }, new Sprite("ui/bar") { Size = new Vector2(6, 0.35f), Order = 3 } } };
        SceneObject path = new("Path") { Components = { new CurvedLineRenderer { lineWidth = 0.14f }, new Line { Tint = Color.Hex("#ee6c5d"), Order = 1 } } };
        // The grass is only a collider that takes taps. Its height of 9.2 is twice the camera's
        // size of 4.6.
        SceneObject grass = new("Grass") { Components = { new BoxCollider { IsTrigger = true, Size = new Vector2(16, 9.2f) }, new PathByTaps { Path = path.Get<CurvedLineRenderer>()! } } };
        SceneObject scene = new("RopeGallery")
        {
            Children = { new("Camera") { Components = { new Camera { Size = 4.6f } } }, branch, grass, path, String() },
        };
        List<Rope2D> ropes = [];
        // Each ball hangs 0.8 lower than the one before, at y 1.2, 0.4 and -0.4. With the hooks at
        // 3.5, the distances to be bridged are 2.3, 3.1 and 3.9.
        for (int i = 0; i < 3; i++)
        {
            SceneObject ball = Ball("Swinging ball " + (i + 1), -5.4f + i * 2, 1.2f - i * 0.8f);
            // The body has to be there before the next steps, since both the release handlers and
            // the rope look it up on the ball.
            ball.Components.Add(new Body { Drag = 0.4f, Mass = 1, FixedTurn = true });
            ball.Components.Add(new Spring { Anchor = new Vector2(0, 0.35f), Enabled = false });
            WeighNothingInTheHand(ball);
            SceneObject hook = new($"Hook {i + 1}", ball.Place.X, 3.5f) { Components = { new Body { IsKinematic = true } } };
            // The rope knows both of its ends before it is added to the hook, so whatever it does
            // on waking already finds them.
            Rope2D rope = new()
            {
                _startRigidbody = hook.Get<Body>(), _endRigidbody = ball.Get<Body>(), _spawnPointsOnAwake = true, _beautifyRope = true, _segmentsPerUnit = 2, _ropeStrength = 6,
            };
            hook.Components.Add(rope);
            hook.Components.Add(new Line { Width = 0.14f, Texture = PaintedPictures.Rope(), Order = 2 });
            scene.Children.Add(ball);
            scene.Children.Add(hook);
            // The list lets one button reach all the ropes. They are added in the loop, and the
            // buttons read the list only when they are pressed.
            ropes.Add(rope);
        }

        scene.Children.Add(new("Buttons")
        {
            Components = { new Canvas() },
            Children =
            {
                Ui.Button("Cut", "button-close", Area.At(0, 0, 60, 60, 88, 93), () => ropes.ForEach(static rope => rope.DeleteRope())),
                Ui.Button("Tie", "button-yes", Area.At(0, 0, 160, 60, 88, 93), () => ropes.ForEach(static rope => rope.GenerateRope())),
                Ui.Button("Clear path", "button-broom", Area.At(1, 0, -60, 60, 88, 93), () => path.Get<CurvedLineRenderer>()!.Clear()),
            },
        });
        return scene;
    });

    /// <summary>
    /// The three balls stand at x 1.4, 3.6 and 5.8. The remainder i % 2 lifts the middle one by 1,
    /// so the string starts out bent and not straight.
    /// </summary>
    private static SceneObject String()
    {
        TovrelRopeLine line = new();
        SceneObject made = new("String"), drawn = new("Line") { Components = { line, new Line { Width = 0.07f, Tint = Color.Hex("#4f7fb5"), Order = 1 } } };
        made.Children.Add(drawn);
        for (int i = 0; i < 3; i++)
        {
            SceneObject ball = Ball("Ball on the string " + (i + 1), 1.4f + i * 2.2f, 2.4f + i % 2);
            made.Children.Add(ball);
            // The points are entered from left to right, in the order in which the balls are made.
            // The ball itself is entered, not its position.
            line.list_Points.Add(ball);
        }

        return made;
    }

    private static SceneObject Ball(string name, float x, float y) => new(name, x, y)
    {
        Components =
        {
            new Sprite("basketball") { Order = 4 }, new CircleCollider { IsTrigger = true, Radius = 0.5f },
            new MouseDrag { isStay = true, dragDelta = default, isCastOnlyUpperCollider = true },
        },
    };

    /// <summary>Let go, it falls into its rope.</summary>
    private static void WeighNothingInTheHand(SceneObject ball)
    {
        // Only for a ball that has both a Body and a MouseDrag. The balls on the string have no
        // body and must not be passed in.
        Body body = ball.Get<Body>()!;
        MouseDrag drag = ball.Get<MouseDrag>()!;
        drag.OnDragStart += _ => body.IsKinematic = true;
        // While the ball is held it is kinematic, so the physics don't pull it from the finger. On
        // release it becomes dynamic again and its velocity is set to zero, so it falls from rest
        // and isn't thrown.
        drag.OnDragEnd += (_, _) => (body.IsKinematic, body.Velocity) = (false, default);
    }

    /// <summary>Each tap on the grass is a point of the path.</summary>
    private sealed class PathByTaps : Component, IPointerClick
    {
        public required CurvedLineRenderer Path { get; init; }

        public void OnPointerClick(Pointer pointer)
        {
            // The tap arrives as a place on the screen and has to be turned into world units. The
            // point becomes a child of the path, and as the path stands at the origin, the world
            // place also serves as its local place.
            Vector2 place = Camera.Main!.ToWorld(pointer.Place);
            SceneObject mark = new("Point", place.X, place.Y) { Components = { new CurvedLinePoint() } };
            Path.Owner.Children.Add(mark);
            // The point is entered by hand after it has joined the tree, so the curve gets it as
            // part of the scene. Points follow one another in the order of the taps.
            Path.AddManualPoint(mark.Get<CurvedLinePoint>());
        }
    }
}
