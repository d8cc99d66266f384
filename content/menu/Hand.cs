using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Kelmo_Tutorials;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The hand that shows a child what to do.</summary>
public static class Hand
{
    /// <summary>Over all panels and the spotlight's dark.</summary>
    private const int Order = 400;

    /// <summary>A game's own hint waits behind its pause menu.</summary>
    private const int BelowMenus = 4;

    public static readonly Template<Finger> Template = new("FingerTutorial/Finger", static () =>
    {
        Canvas canvas = new() { Order = Order, CatchesTouches = false };
        FingerSkeleton skeleton = new() { _motions = HandMotions.All };
        SceneObject hand = Draw(skeleton);
        return new SceneObject("Finger")
        {
            Components = { new Finger { skeleton = skeleton, _sortingGroup = canvas, _hand = hand } },
            Children = { new("Over everything") { Components = { canvas }, Children = { hand } } },
        };
    });

    /// <summary>One that taps on the spot without an end, also while the game's time stands still.</summary>
    public static SceneObject Tapping() =>
        Draw(new Animator { RealTime = true, Graph = new StateTable([HandMotions.All.First(static motion => motion.Name == "Tap") with { Loop = true }]) });

    /// <summary>One that shows a way in the picture, whenever it is called.</summary>
    public static SceneObject Carrying()
    {
        SceneObject finger = Template.BuildTree();
        ElementGroup look = finger.Find("Place")!.Add(new ElementGroup { CatchesTouches = false });
        finger.Add(new PuzzleHinter { fingerSkeleton = finger.Get<Finger>()!.skeleton, _look = look });
        finger.Get<Finger>()!._sortingGroup.Order = BelowMenus;
        finger.Active = false;
        return finger;
    }

    private static SceneObject Draw(Component mover) => new("Place")
    {
        Components = { Area.At(0.5f, 0.5f, 0, 0, 0, 0), mover },
        Children =
        {
            new("Ring") { Components = { Area.At(0.5f, 0.5f, 0, 0, 130, 130), new Image("fx/ring") { CatchesTouches = false } } },
            Ui.Picture("Hand", "hand-pointing", Area.At(0.5f, 0.5f, 0, 0, 152, 164, pivot: new Vector2(46 / 152f, 130 / 164f))),
        },
    };
}
