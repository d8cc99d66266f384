/*
 * Tests furniture that people use: food near a chair, a window with its blind, the sofa and the
 * big mirror. The chair and window cases hang hand-built objects into the main menu's scene and
 * step them with _game.Run, while the sofa and mirror cases open the whole house and look their
 * objects up. xUnit makes a new instance for each case, so the constructor and Dispose give each
 * one its own GameRun.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>Seats, food and windows.</summary>
public sealed class ThingTests : IDisposable
{
    private readonly GameRun _game = new();

    public ThingTests() => _game.Open("MainMenu");

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The corners are (0,0), (2,0) and (0,2). Points on the two sides along the axes count as
    /// inside, but (1,1) lies on the slanted side, where x + y = 2, and counts as outside.
    /// </summary>
    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(1, 0, true)]
    [InlineData(0, 1, true)]
    [InlineData(1, 1, false)] // neighbours meet on this side
    [InlineData(-0.01f, 1, false)]
    public void Two_sides_of_a_triangle_belong_to_it(float x, float y, bool isInside) =>
        Assert.Equal(isInside, new TriangleZoneVisualiser.Triangle(Vector2.Zero, new(2, 0), new(0, 2)).IsPositionInTriangle(new(x, y)));

    /// <summary>
    /// The chair keeps its default place and the table stands at x = distance, so 8 is the last
    /// distance that still counts as near. Taken food isn't found even at 3.
    /// </summary>
    [Theory]
    [InlineData(8, false, true)]
    [InlineData(8.01f, false, false)]
    [InlineData(3, true, false)]
    public void A_chair_finds_food_that_nobody_eats_on_a_near_table(float distance, bool isTaken, bool isFound)
    {
        FoodOnTable food = new();
        SceneObject apple = new("Apple", 0.3f, 0.3f), corner = new("a"), right = new("b", 2), up = new("c", 0, 2);
        food._foodTransform = apple;
        food._foodSprite = apple.Add(new Sprite());
        apple.Add(food);
        // The three corners are children of the chair, as is the apple at (0.3, 0.3), which lies
        // well inside this triangle. The table's distance and the taking of the food are therefore
        // what decides.
        TriangleZoneVisualiser zone = new() { triangles = [new() { point1 = corner, point2 = right, point3 = up }] };
        WishSitOnChair chair = new() { _triangleZoneToFindFood = zone };
        Add(new SceneObject("Life") { Components = { new WishController { _autoLauch = false } } });
        Add(new SceneObject("Table", distance) { Components = { new Table { Foods = [food] }, new WishRegistrator() } });
        Add(new SceneObject("Chair") { Components = { chair, zone }, Children = { apple, corner, right, up } });
        _game.Run(0.1f);
        if (isTaken)
            food.GetFood();

        Assert.Equal(isFound, chair.TryFindFoodInZone(out FoodOnTable? found));
        // When nothing is found, the out value has to be null as well.
        Assert.Equal(isFound ? food : null, found);
    }

    [Fact]
    public void Taps_raise_the_blind_open_the_window_and_close_both_again()
    {
        SceneObject blind = new("Blind"), window = new("Window");
        WishLookInWindow wish = new() { _rolletAnimator = Opens(blind), _windowAnimator = Opens(window) };
        Add(new SceneObject("Both") { Components = { wish }, Children = { blind, window } });
        List<string> seen = [];
        // Each turn is one tap, with the digits of blind and window noted after it: 10 blind up,
        // 11 window open, 10 window shut, 00 blind down, then 10 as the round begins again. A part
        // moves for 0.3 seconds, so 0.5 lets it finish before the next tap. If the second click
        // counted, a step would be missing from the list.
        for (int tap = 0; tap < 5; tap++)
        {
            wish.StartOnClick();
            wish.StartOnClick(); // while it moves nothing else happens
            _game.Run(0.5f);
            seen.Add($"{blind.LocalPosition.Y:0}{window.LocalPosition.Y:0}");
        }

        Assert.Equal(["10", "11", "10", "00", "10"], seen);
    }

    [Theory]
    [InlineData("Mama", false)]
    [InlineData("Papa", true)]
    [InlineData("Oskolan", false)]
    [InlineData("Brann", true)]
    public void Everybodys_hips_rest_on_the_same_cushion_and_they_look_into_the_room(string who, bool isTurnedRound)
    {
        _game.Open("HouseInside");
        if (isTurnedRound)
            _game.Find("SofaLagoon").LocalTurn = new Vector3(0, 180, 0);
        WishSitOnSofa sofa = _game.Find<WishSitOnSofa>("SofaLagoon");
        sofa.StartWith(_game.Person(who));
        // The person becomes a child of the sofa on sitting down; only then do the 1.5 seconds for
        // settling start.
        _game.Until(() => _game.Find(who).Parent == sofa._sofa);
        _game.Run(1.5f);

        Figure figure = _game.Find<Figure>(who);
        Assert.True(figure.Rig!.TryBone("hips", out Matrix3x2 hips));
        // The bone's translation is in rig units, 100 to one world unit and with y pointing down.
        // A hip at (50, -120) becomes (0.5, 1.2) before ToWorld applies the figure's own place and
        // turn.
        Vector2 place = figure.Owner.ToWorld(new Vector2(hips.M31, -hips.M32) / 100);
        Assert.Equal(0, Vector2.Distance(place, sofa._sitPos.Place), 0.1f);
        Assert.Equal(!isTurnedRound, _game.Find(who).IsTurnedRound);

        // Getting up must not flip the person, whichever way the sofa stands.
        sofa.SetAbortWish(null);
        Assert.Equal(!isTurnedRound, _game.Find(who).IsTurnedRound);
    }

    [Fact]
    public void The_big_mirror_shows_the_face_of_whoever_looks_into_it_until_it_is_carried_off()
    {
        _game.Open("HouseInside");
        WishLookInMirror mirror = _game.Find<WishLookInMirror>("BigMirror");
        Figure figure = _game.Find<Figure>("Mama");
        mirror.StartWith(_game.Person("Mama"));
        // The reflection is empty until she has got to the mirror, so the wait is for its Of and
        // not for a fixed time.
        _game.Until(() => mirror._reflection!.Of is not null);
        _game.Run(0.1f);
        Assert.Equal(figure, mirror._reflection!.Of);
        Assert.Equal(RigView.Back, figure.Rig!.View);

        mirror.SetAbortWish(_game.Person("Mama"));
        _game.Run(0.1f);
        Assert.Null(mirror._reflection.Of);
        Assert.Equal(RigView.Side, figure.Rig.View);
    }

    /// <summary>
    /// Moves the part up by 1 when it opens, so its local y reads 0 for closed and 1 for open. The
    /// animator is both attached to the part and returned for the wish to use.
    /// </summary>
    private static WindowAnimator Opens(SceneObject part)
    {
        WindowAnimator animator = new() { _animatedElenets = [new AnimatedElement { goMoved = part, animTime = 0.3f, deltaMove = new Vector3(0, 1, 0) }] };
        part.Add(animator);
        return animator;
    }

    private void Add(SceneObject thing) => _game.Stage.Scene.Children.Add(thing);

    /// <summary>
    /// Offers its Foods through IFoodOnTableHolder and has empty wish steps, so nothing but the
    /// list of foods can influence the search.
    /// </summary>
    private sealed class Table : WishBase, IFoodOnTableHolder
    {
        public FoodOnTable[] Foods { get; set; } = [];

        public FoodOnTable[] GetFoods() => Foods;

        protected override void StartWishLogic() { }

        protected override void EndWishLogic() { }

        protected override void UpdateLogic() { }

        protected override void AbortWishLogic(LocationPerson? aborter) { }
    }
}
