/*
 * Builds the golf courses, each from a drawing, two tees, two points for letting go, and the
 * corners of its outline. The templates hold just these numbers and some scenery; Build turns them
 * into a level with one wall for each edge of the outline. All numbers are places on the drawing,
 * which lies unscaled at the origin. The corners must run counter-clockwise, because Wall takes
 * the right-hand side of each edge for the outside.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.MiniGolf;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Four courses of toy bricks. Each is drawn as a whole; the ball bounces off its outline.</summary>
internal static class GolfCourse
{
    /// <summary>Grows outwards, so that the ball meets it exactly at the drawn edge.</summary>
    private const float WallThickness = 0.5f;

    /// <summary>
    /// Turns about z alone, so the sails stay in the plane of the picture.
    /// </summary>
    private static readonly Vector3 _sailsPace = new(0, 0, 40);

    /// <summary>
    /// The passage in the middle reaches from y -2 to 0.6, and its center of -0.7 is also the row
    /// of both tees, so a level shot passes through. Whoever moves the tees or the passage has to
    /// keep them in line.
    /// </summary>
    public static readonly Template<MiniGolfLevel> Straight = new("Duels/MiniGolf/Straight", static () => Build(
        Lawn("golf-straight"), new(-6.1f, -0.7f), new(6.1f, -0.7f), new(-9.1f, -0.7f), new(8.25f, -0.7f),
        [
            new(-7.6f, -2.9f), new(-1, -2.9f), new(-1, -2), new(1, -2), new(1, -2.9f), new(7.6f, -2.9f),
            new(7.6f, 1.5f), new(1, 1.5f), new(1, 0.6f), new(-1, 0.6f), new(-1, 1.5f), new(-7.6f, 1.5f),
        ],
        Bricks(3.6f, -5.2f), DuelPeople.Watching(CharacterType.Welma, "joy-cheer", -6.3f, 2.35f, 0.8f), DuelPeople.Watching(CharacterType.Papa, "joy-clap", -5, 2.5f, 0.8f),
        DuelPeople.Watching(CharacterType.Brann, "baby-joy", -3.8f, 2.35f, 0.8f, isMirrored: true)));

    /// <summary>The slanting wall turns the ball by a right angle.</summary>
    public static readonly Template<MiniGolfLevel> Corner = new("Duels/MiniGolf/Corner", static () => Build(
        Lawn("golf-corner"), new(-6.1f, -3.5f), new(5.7f, 2), new(-9, -3.5f), new(5.7f, 4.9f),
        [new(-7.6f, -5), new(4.62f, -5), new(7.2f, -2.42f), new(7.2f, 3.4f), new(4.2f, 3.4f), new(4.2f, -2), new(-7.6f, -2)],
        DuelPeople.Watching(CharacterType.Mama, "joy-clap", -4.6f, 0.4f, 0.8f), DuelPeople.Watching(CharacterType.Welma, "joy-cheer", -2.9f, 0.2f, 0.8f, isMirrored: true)));

    /// <summary>In high windows its creek ends in a pond.</summary>
    public static readonly Template<MiniGolfLevel> Bridge = new("Duels/MiniGolf/Bridge", static () => Build(
        Lawn("golf-bridge"), new(-6.1f, 0.2f), new(6.1f, -1.6f), new(-9.07f, 0.65f), new(8.23f, -1.92f),
        [
            new(-7.6f, -3.7f), new(-2.7f, -3.7f), new(-2.7f, -1.8f), new(2.7f, -1.8f), new(2.7f, -3.7f), new(7.6f, -3.7f),
            new(7.6f, 2.3f), new(2.7f, 2.3f), new(2.7f, 0.4f), new(-2.7f, 0.4f), new(-2.7f, 2.3f), new(-7.6f, 2.3f),
        ],
        DuelSurroundings.Pond()));

    /// <summary>
    /// The gap under the mill reaches from y -3.1 to -1.3 with the tees' row of -2.2 at its center.
    /// Mill and sails have no collider, so the ball is turned by the outline and just vanishes
    /// behind the drawing on its way. The sails lie one step in front of the mill.
    /// </summary>
    public static readonly Template<MiniGolfLevel> Windmill = new("Duels/MiniGolf/Windmill", static () => Build(
        Lawn("golf-windmill"), new(-6.1f, -2.2f), new(6.1f, -2.2f), new(-9.1f, -2.2f), new(8.25f, -2.2f),
        [
            new(-7.6f, -4.3f), new(-1.5f, -4.3f), new(-1.5f, -3.1f), new(1.5f, -3.1f), new(1.5f, -4.3f), new(7.6f, -4.3f),
            new(7.6f, -0.1f), new(1.5f, -0.1f), new(1.5f, -1.3f), new(-1.5f, -1.3f), new(-1.5f, -0.1f), new(-7.6f, -0.1f),
        ],
        Bricks(3.6f, 1.5f), DuelPeople.Watching(CharacterType.Mama, "joy-clap", -4.6f, 1.1f, 0.8f),
        DuelPeople.Watching(CharacterType.Welma, "joy-cheer", -2.9f, 1, 0.8f, isMirrored: true),
        new SceneObject("Mill") { Components = { new Sprite("golf-mill") { Order = DuelOrder.Front } } },
        new SceneObject("Sails", 0, 2.62f)
        {
            Components = { new Sprite("golf-mill-sails") { Order = DuelOrder.Front + 1 }, new EndlessIndependentRotation { _rotationSpeed = _sailsPace } },
        }));

    /// <summary>
    /// Has to stay below the four templates: static initializers run from top to bottom, and
    /// further up it would collect nulls.
    /// </summary>
    public static IReadOnlyList<Template<MiniGolfLevel>> All { get; } = [Straight, Corner, Bridge, Windmill];

    /// <param name="letGo1">Where player 1 ends a pull that holes.</param>
    /// <param name="letGo2">The same for player 2, and the computer. Only just far enough: a hand that trembles is often too short.</param>
    /// <param name="outline">Counter-clockwise.</param>
    private static SceneObject Build(SceneObject drawing, Vector2 tee1, Vector2 tee2, Vector2 letGo1, Vector2 letGo2, Vector2[] outline, params SceneObject[] more)
    {
        // There is no hole apart from the tees: each player aims at the other's starting point.
        // That is why tee 1 carries the drawing of hole two and tee 2 that of hole one.
        SceneObject point1 = Hole("Tee 1", "golf-hole-two", tee1), point2 = Hole("Tee 2", "golf-hole-one", tee2);
        // Despite the names of the fields, the two vectors are places where a pull ends, not
        // directions. On the straight course player 1 pulls from x -6.1 back to -9.1, 3 units away
        // from the target, while the computer's pull is 2.15 long.
        SceneObject course = new(drawing.Name)
        {
            Components = { new MiniGolfLevel { playerPoint1 = point1, playerPoint2 = point2, _aiHitVector = letGo2, _firstHitVector = letGo1 } },
            Children = { drawing, point1, point2 },
        };
        // The remainder closes the outline: with 12 corners, the last wall runs from corner 11 to
        // corner 0. The first corner must not be repeated at the end, since an edge without length
        // can't be normalized.
        for (int i = 0; i < outline.Length; i++)
            course.Children.Add(Wall(outline[i], outline[(i + 1) % outline.Length]));
        foreach (SceneObject one in more)
            course.Children.Add(one);
        return course;
    }

    /// <summary>
    /// At the origin and in full size, so that the outline's numbers fit the drawing; moved or
    /// scaled, it would no longer match the walls.
    /// </summary>
    private static SceneObject Lawn(string drawing) => DuelPicture.At(drawing, 0, 0, 1, DuelOrder.Board);

    /// <summary>
    /// One above the lawn, and below the things that lie on it.
    /// </summary>
    private static SceneObject Hole(string name, string drawing, Vector2 place) =>
        new(name, place.X, place.Y) { Components = { new Sprite(drawing) { Order = DuelOrder.Board + 1 } } };

    private static SceneObject Wall(Vector2 from, Vector2 to)
    {
        // Turns the direction a quarter to the right. A lower edge that runs from (-7.6, -2.9) to
        // (-1, -2.9) has the direction (1, 0), so outwards is (0, -0.5) and the wall fills y -3.4
        // to -2.9. Clockwise corners would make it grow into the course.
        Vector2 way = Vector2.Normalize(to - from), outwards = new Vector2(way.Y, -way.X) * WallThickness;
        // The inner side is exactly the drawn edge. No friction and full bounce let the ball leave
        // at the angle at which it came, which the slanting wall of the corner course relies on.
        return new SceneObject("Wall") { Components = { new PolygonCollider { Outline = [from, to, to + outwards, from + outwards], Friction = 0, Bounce = 1 } } };
    }

    /// <summary>Left over from building.</summary>
    private static SceneObject Bricks(float x, float y) =>
        new("Bricks", x, y) { LocalScale = new Vector3(0.9f), Components = { new Sprite("golf-bricks") { Order = DuelOrder.Family } } };
}
