/*
 * Shows animations made of nodes, where each node names its follower in _next, so that starting
 * the first one runs the whole chain. The box in the world and the star on the canvas each have
 * such a chain, and the row of buttons starts, reverses or cancels both by their heads, or
 * switches the box off and on. The palm loops by itself and is not reached by the buttons. The
 * frog uses no nodes: its swipe handlers punch its scale or make it jump.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.Pallumera.Doable;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Small animations out of linked steps, which can be begun, led back and stopped; and a frog that hops where one swipes.</summary>
internal static class ChainGallery
{
    public static readonly Template<SceneObject> Template = new("Scenes/ChainGallery", static () =>
    {
        SceneObject box = Box(), star = Star();
        // Only the first node of each chain belongs here, as the others are reached through _next.
        // Both must be DoableTweenNode, because the "back" button casts them to it.
        DoableNode[] heads = [box.Get<MoveNode>()!, star.Get<RectMoveNode>()!];
        return new SceneObject("ChainGallery")
        {
            Children =
            {
                new("Camera") { Components = { new Camera { Size = 5 } } }, SceneParts.Lawn(default),
                new("Mat", 3.4f, 0.6f) { Components = { new Sprite("rug-sun") } },
                box, Pinwheel(), Frog(),
                new("Screen")
                {
                    Components = { new Canvas() },
                    Children =
                    {
                        star,
                        LowerRow.Button(0, "play", () => Each(heads, static head => head.Do())),
                        LowerRow.Button(1, "back", () => Each(heads, static head => ((DoableTweenNode)head).Undo())),
                        LowerRow.Button(2, "no", () => Each(heads, static head => head.Cancel(true))),
                        LowerRow.Button(3, "repeat", () => box.Active = !box.Active),
                    },
                },
            },
        };
    });

    private static void Each(DoableNode[] heads, Action<DoableNode> call)
    {
        foreach (DoableNode head in heads)
            call(head);
    }

    /// <summary>Slides onto the mat, waits, and opens.</summary>
    private static SceneObject Box()
    {
        // The steps are created from last to first, since each needs its follower for _next. They
        // run as move, wait, open, swell, and the timed ones add up to 1.2 + 0.5 + 0.3 = 2
        // seconds. All four must also be components of the box.
        ScaleNode swell = new() { _targetValue = new Vector3(1.25f), _time = 0.3f, _ease = Ease.BackOut };
        ActionNode open = new() { _next = swell, _action = static () => AudioController.PlaySound("SFX_pop_3") };
        WaitNode wait = new() { _time = 0.5f, _next = open };
        MoveNode move = new() { _targetValue = new Vector3(3.4f, 0.7f, 0), _time = 1.2f, _ease = Ease.SineInOut, _next = wait };
        return new SceneObject("Box", -4, 2) { Components = { new Sprite("moving-box-star") { Order = 1 }, move, wait, open, swell } };
    }

    private static SceneObject Star()
    {
        RotateNode turn = new() { _targetValue = new Vector3(0, 0, 144), _time = 0.8f, _ease = Ease.BackOut };
        // The star is placed by an Area on the canvas, so it takes a RectMoveNode with a two-part
        // target. It starts at (-240, -90) and so moves 480 sideways and not at all in height.
        RectMoveNode move = new() { _targetValue = new Vector2(240, -90), _time = 1, _ease = Ease.QuadOut, _next = turn };
        SceneObject star = Ui.Picture("Star", "star-lit", Area.At(0.5f, 1, -240, -90, 90, 90));
        star.Components.Add(move);
        star.Components.Add(turn);
        return star;
    }

    /// <summary>Never ends.</summary>
    private static SceneObject Pinwheel() => new("Sway", -4, -1.6f)
    {
        Components =
        {
            new Sprite("palm"),
            new RotateNode { _targetValue = new Vector3(0, 0, 7), _time = 1.6f, _ease = Ease.SineInOut, _loops = -1, _loopType = LoopKind.BackAndForth },
        },
    };

    private static SceneObject Frog()
    {
        SwipeManager swipes = new() { checkMode = CheckMode.All, needSwipeLegth = 0.4f };
        // Owner is looked up when the touch comes and not here, where the component does not
        // belong to an object yet.
        swipes.OnTouchStart += () => swipes.Owner.PunchScale(new Vector3(0.1f, -0.15f, 0), 0.3f, 3, 0.5f);
        swipes.OnSwipe += way => swipes.Owner.JumpTo(Landing(swipes.Owner.Place, way), 0.7f, 1, 0.4f);
        return new SceneObject("Frog", 1, -1.6f)
        {
            Components = { new Sprite("hop-frog") { Order = 2 }, new CircleCollider { Radius = 0.6f, Offset = new Vector2(0, 0.15f), IsTrigger = true }, swipes },
        };
    }

    /// <summary>
    /// Any swipe type other than up, down and left counts as a swipe to the right.
    /// </summary>
    private static Vector2 Landing(Vector2 from, SwipeType way)
    {
        Vector2 by = way switch { SwipeType.Up_Swipe => Vector2.UnitY, SwipeType.Down_Swipe => -Vector2.UnitY, SwipeType.Left_Swipe => -Vector2.UnitX, _ => Vector2.UnitX };
        // Keeps the frog within its part of the lawn. From (1, -1.6) a swipe up lands at (1,
        // -0.1), while a second one would reach 1.4 and is held at 0.4.
        return Vector2.Clamp(from + 1.5f * by, new Vector2(-2.5f, -2.6f), new Vector2(6, 0.4f));
    }
}
