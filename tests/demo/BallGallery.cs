/*
 * Sets up four tappable balls, each in a row of its own, which differ only in speed and in the
 * curve of their course. A tap starts the row's TestClickableObjWish and then sends the ball to
 * the opposite end through its BallMovement. The movement shifts the outer object and is given the
 * inner picture separately.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Balls that fly to the right and back when they are tapped: as drawn, too short a course, too slow, and without any speed.</summary>
internal static class BallGallery
{
    /// <summary>
    /// Distance between the two ends, which lie at -2.5 and 2.5.
    /// </summary>
    private const float Way = 5;

    public static readonly Template<SceneObject> Template = new("Scenes/BallGallery", static () => new SceneObject("BallGallery")
    {
        Children =
        {
            new SceneObject("Camera") { Components = { new Camera { Size = 5 } } }, SceneParts.Depth(), SceneParts.Touches(),
            Ball("Good", 3, 4, Curve.Linear(0, 0, 1.25f, 1)), Ball("Short", 1, 4, Curve.Linear(0, 0, 2.5f, 1)),
            Ball("Slow", -1, 1, Curve.Linear(0, 0, 1, 2)), Ball("Still", -3, 0, Curve.Linear(0, 0, 1, 1)),
        },
    });

    /// <summary>
    /// "Good" is the matched case: 5 units at speed 4 take 1.25, just where its curve reaches 1.
    /// "Short" has the same speed, but its curve is only at 0.5 by then.
    /// </summary>
    private static SceneObject Ball(string name, float y, float speed, Curve course)
    {
        SceneObject picture = new("Picture") { Components = { new Sprite("rolling-ball") } }, ball = new(name, -Way / 2, y) { Children = { picture } };
        BallMovement flight = new()
        {
            _trParent = ball, _trMainImage = picture, _speed = speed, _maxHeight = 1, _firstHitSpeed = course, _firstHitHeight = Curve.Resting((0, 0), (0.6f, 1), (1.2f, 0)),
        };
        InputListener touch = new();
        TestClickableObjWish test = new();
        touch.OnClickAsButtonOnMe += _ =>
        {
            test.StartOnClick();
            // The side is read at the moment of the tap: from -2.5 the ball goes to 2.5, and from
            // there back again.
            flight.MoveToPoint(new Vector2(ball.Place.X > 0 ? -Way / 2 : Way / 2, y));
        };
        foreach (Component part in new Component[] { flight, new CircleCollider { Radius = 0.5f, IsTrigger = true }, touch, test })
            ball.Add(part);
        return ball;
    }
}
