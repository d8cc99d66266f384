using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The hand that shows a child what to do.</summary>
public static class Hand
{
    /// <summary>Over all panels and the spotlight's dark.</summary>
    private const int Order = 400;

    public static readonly Template<Finger> Template = new("FingerTutorial/Finger", static () =>
    {
        Canvas canvas = new() { Order = Order, CatchesTouches = false };
        FingerSkeleton skeleton = new() { _motions = HandMotions.All };
        SceneObject hand = new("Place")
        {
            Components = { Area.At(0.5f, 0.5f, 0, 0, 0, 0), skeleton },
            Children =
            {
                new("Ring") { Components = { Area.At(0.5f, 0.5f, 0, 0, 130, 130), new Image("fx/ring") { CatchesTouches = false } } },
                Ui.Picture("Hand", "hand-pointing", Area.At(0.5f, 0.5f, 0, 0, 152, 164, pivot: new Vector2(46 / 152f, 130 / 164f))),
            },
        };
        return new SceneObject("Finger")
        {
            Components = { new Finger { skeleton = skeleton, _sortingGroup = canvas, _hand = hand } },
            Children = { new("Over everything") { Components = { canvas }, Children = { hand } } },
        };
    });
}
