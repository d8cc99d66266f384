/*
 * Collects several drag and cast experiments in one cabin: a rag doll, a duck, four stars joined
 * by a line, and a swinging ball. Each toy is an independent object with its own drag component.
 * Two of the experiments reach across objects: the start button calls the ball's component, and
 * the text at the top reads what the TestCast on the root has found.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.Oru_Tessal.Mechanics;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// Things to pull about: Tavi as a rag doll, a duck that tells which finger holds it, a line through four stars. A button
/// sends the ball to and fro, and the second finger marks a place whose things are listed above.
/// </summary>
internal static class ProbeToys
{
    /// <summary>
    /// The height on which the doll stands. The carpet's collider is 2 high and centred at Floor -
    /// 1, so its upper edge lies exactly here, and both move together when this changes.
    /// </summary>
    private const float Floor = -2.9f;

    public static readonly Template<SceneObject> Template = new("Scenes/ProbeToys", static () =>
    {
        // The stars are children of one holder, which is also handed to LineDebug, so a star added
        // here is within the line's reach without further wiring.
        SceneObject stars = new("Stars") { Children = { Star(2, 2.2f), Star(3.2f, 0.9f), Star(4.4f, 2.4f), Star(5.6f, 1) } };
        SceneObject ball = Toy("Ball", "cuddle-ball", -1, -0.6f);
        // The start position repeats the place where the ball is created, so it doesn't jump when
        // the swing begins. A rotation of -720 degrees is two full turns.
        ExampleClass swing = ball.Add(new ExampleClass
        {
            startPosition = new Vector2(-1, -0.6f), endPosition = new Vector2(4.6f, -1.6f), endRotation = new Vector3(0, 0, -720), endScale = new Vector3(1.6f), frequency = 2,
        });
        // One instance serves both the root, where it runs, and the text, which reads its
        // findings.
        TestCast cast = new();
        return new SceneObject("ProbeToys")
        {
            Components = { cast },
            Children =
            {
                new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10), Components = { new Camera { Size = 4 } } },
                new SceneObject("Cabin") { Components = { new Sprite("adventures/ship-cabin") { Order = -20 } } },
                new SceneObject("Carpet", 0, Floor - 1) { Layer = "Ground", Components = { new BoxCollider { Size = new Vector2(14, 2) } } },
                new SceneObject("Line") { Components = { new Line { InWorldSpace = true, Width = 0.12f, Tint = Color.Hex("#e9806e"), Order = 1 }, new LineDebug { holder = stars } } },
                stars, ball, Duck(), Doll(),
                new SceneObject("Screen")
                {
                    Components = { new Canvas() },
                    Children = { Ui.Button("Starts", "button-play", Area.At(0, 0, 80, 80, 104, 110), swing.Starts), List(cast) },
                },
            },
        };
    });

    /// <summary>
    /// The common base of stars, ball and duck: a picture and a round trigger to touch. Callers add
    /// their own drag component afterwards.
    /// </summary>
    private static SceneObject Toy(string name, string picture, float x, float y) => new(name, x, y)
    {
        Components = { new Sprite(picture) { Order = 2 }, new CircleCollider { IsTrigger = true, Radius = 0.45f } },
    };

    private static SceneObject Star(float x, float y)
    {
        SceneObject star = Toy("Star", "fx/star", x, y);
        star.Components.Add(new DragNDropCollider { dragOffset = true });
        return star;
    }

    private static SceneObject Duck()
    {
        SceneObject duck = Toy("Duck", "water/duck", 0.2f, 0.2f);
        // The label is referred to from two sides: DemoMouseDrag on the duck receives it, and the
        // child object above the duck displays it. It catches no touches, so it can't take the
        // finger from the duck.
        Label finger = new() { FontSize = 40, Tint = Ui.Ink, CatchesTouches = false };
        duck.Components.Add(new MouseDrag { isStay = true, dragDelta = default });
        duck.Components.Add(new DemoMouseDrag { _text = finger });
        duck.Children.Add(new SceneObject("Finger", 0, 1.2f) { Components = { new Canvas { InWorld = true }, Area.At(0.5f, 0.5f, 0, 0, 100, 50), finger } });
        return duck;
    }

    /// <summary>Only what dangling needs: somebody who lives in the house would look for its own place on the floor.</summary>
    private static SceneObject Doll()
    {
        // The graph and the child object must share this one figure, as the graph moves it and the
        // child shows it.
        Figure figure = new() { Rig = new Rig(People.Rig, nameof(CharacterType.Tavi)), Order = 5 };
        return new SceneObject("Tavi", -4, Floor)
        {
            Components =
            {
                new BoxCollider { IsTrigger = true, Size = new Vector2(1.2f, 1.9f), Offset = new Vector2(0, 0.9f) },
                new Animator { Graph = new PersonGraph(figure, PersonMotions.LoopMotions, PersonMotions.OneShotMotions) },
                new CharacterAnimator(), new MouseDrag { isStay = true, dragDelta = default }, new CharacterRagdollDrag(), new TestRagdoll(),
            },
            Children = { new SceneObject("Figure") { Components = { figure } } },
        };
    }

    private static SceneObject List(TestCast cast)
    {
        SceneObject list = Ui.Text("Found", "", Area.At(0.5f, 1, 0, -40, 900, 50), 28);
        // The text comes from a function and not from a fixed string, so it can follow the cast.
        // Each thing gives its name and Z with at most one decimal, so 2 shows as "2" and 0.46 as
        // "0.5". When nothing is found, the text is empty.
        list.Components.Add(new Readout(() => string.Join("   ", cast.Found.Select(static found => $"{found.Thing.Name} {found.Z:0.#}"))));
        return list;
    }
}
