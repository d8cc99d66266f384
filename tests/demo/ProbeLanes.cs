/*
 * Sends three people along three lanes, each lane having three marks at the same x values, so that
 * their ways of walking can be compared. TempTest holds the walkers and all nine marks, and the
 * template adds those same marks to the scene. Garden, Mark and Legs also serve ProbeClicks, so
 * changing them changes that scene too.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// Three lanes in the garden: Mama goes straight on, Tavi round the bush, Welma where her steps carry her. The keys A, Z, S
/// and X send them off.
/// </summary>
internal static class ProbeLanes
{
    /// <summary>
    /// The heights of the lanes. Walkers, marks and the bush all use them, so a lane moves as a
    /// whole. They must stay within the garden's floor, which reaches from y -3.9 to 3.5.
    /// </summary>
    private const float First = 1.5f, Second = -0.9f, Third = -3.6f;

    public static readonly Template<SceneObject> Template = new("Scenes/ProbeLanes", static () =>
    {
        SceneObject mama = Person(CharacterType.Mama, First), tavi = Person(CharacterType.Tavi, Second), welma = Person(CharacterType.Welma, Third);
        // Only Welma gets this component, which sets her lane apart from the other two.
        welma.Components.Add(new Strides());
        TempTest test = new()
        {
            _character = Legs(mama), _character2 = Legs(tavi), _character3 = Legs(welma),
            _pos1 = Mark(-5, First), _pos2 = Mark(3, First), _pos3 = Mark(5.2f, First),
            _posa1 = Mark(-5, Second), _posa2 = Mark(3, Second), _posa3 = Mark(5.2f, Second),
            _posb1 = Mark(-5, Third), _posb2 = Mark(3, Third), _posb3 = Mark(5.2f, Third),
        };
        return new SceneObject("ProbeLanes")
        {
            Components = { test },
            Children =
            {
                new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10), Components = { new Camera { Size = 4 } } },
                SceneParts.Depth(), Garden(), Bush(), mama, tavi, welma,
                test._pos1, test._pos2, test._pos3, test._posa1, test._posa2, test._posa3, test._posb1, test._posb2, test._posb3,
                ProbeKeys.Card("AZSX"),
            },
        };
    });

    internal static SceneObject Garden()
    {
        SceneObject garden = SceneParts.Lawn(default);
        // The corners run round a rectangle of 12.4 by 7.4 units. The outermost marks, at x -5 and
        // 5.2, lie inside it.
        garden.Components.Add(new FloorArea { Outline = [new(-6.2f, -3.9f), new(6.2f, -3.9f), new(6.2f, 3.5f), new(-6.2f, 3.5f)] });
        foreach ((string picture, float x, float y) in new[] { ("tree-blossom", -3.4f, 2.2f), ("flower-bed", 0.6f, 2.6f) })
            garden.Children.Add(new SceneObject(picture, x, y) { Components = { new Sprite(picture), new IsoSpriteSorting() } });
        return garden;
    }

    internal static SceneObject Mark(float x, float y) => new("Mark", x, y)
    {
        LocalScale = new Vector3(0.6f), Components = { new Sprite("ui/activity-circle") { SortingLayer = "Floor" } },
    };

    /// <summary>
    /// The person must already have a CharacterMovement, so the tree has to be built before this is
    /// called.
    /// </summary>
    internal static CharacterMovement Legs(SceneObject person) => person.Get<CharacterMovement>()!;

    /// <summary>
    /// Everybody starts at x -5, which is also the x of the first mark in each lane.
    /// </summary>
    private static SceneObject Person(CharacterType who, float y)
    {
        SceneObject person = People.Of(who).BuildTree();
        person.Place = new Vector2(-5, y);
        return person;
    }

    /// <summary>
    /// The bush stands in the middle lane between the first two marks. Its block is given around
    /// its own place, so it covers x -1.8 to -0.2 and y -1.2 to -0.6. The lane at y -0.9 runs right
    /// through it, while the other lanes pass clear.
    /// </summary>
    private static SceneObject Bush() => new("Bush", -1, Second)
    {
        Components =
        {
            new Sprite("berry-bush"), new IsoSpriteSorting(),
            new FloorBlock { Outline = [new(-0.8f, -0.3f), new(0.8f, -0.3f), new(0.8f, 0.3f), new(-0.8f, 0.3f)] },
        },
    };
}
