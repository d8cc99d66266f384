/*
 * Plays the feeding game by finger and reads the outcome from the scene's controller. Enter opens
 * the dolphins' scene, and Arrive also waits three seconds, by which time the dolphins can be fed.
 * Feed drags the bowl of one kind to a dolphin in one go, while Put moves one numbered finger for
 * a single frame, which the test with several fingers needs. Game looks up the controller at each
 * use, so nothing is kept from an earlier visit.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Dolphins;
using Leaflock.Host;
using FoodType = Leaflock.Game.Dolphins.FoodContainer.FoodType;

namespace Leaflock.Tests;

public sealed class DolphinsTests : IDisposable
{
    private readonly GameRun _run = new();

    public DolphinsTests() => _run.Open("MainMenu");

    private static DolphinsSceneController Game => DolphinsSceneController.instance!;

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Each_gets_what_it_thinks_of_and_the_raft_goes_on()
    {
        Arrive();
        Assert.Equal(3, Game.dolphins.Select(static dolphin => dolphin.neededFood).Distinct().Count());

        foreach (Dolphin dolphin in Game.dolphins)
        {
            Feed(dolphin, dolphin.neededFood);
            Assert.True(dolphin.isComplete);
            // A fed dolphin leaves before the next is served. After the last one neededDolphins is
            // 0 and the scene itself changes, so there is no leaving to wait for.
            if (Game.neededDolphins > 0)
                _run.Until(() => !dolphin.Owner.Active, 5);
        }

        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.IslandWay, 5);
    }

    [Fact]
    public void What_is_wanted_makes_it_jump_and_the_wrong_food_goes_back()
    {
        Arrive();
        Dolphin hungry = Game.dolphins[0], other = Game.dolphins[1];
        FoodContainer food = Game.GetFoodContainer(hungry.neededFood)!;
        Vector2 home = food.Owner.Place;

        _run.Player.Hold(_run.PlaceOf(food.Owner.Name), _run.PlaceOf(other.Owner.Name));
        // The dolphin that wants the held food is happy, even though the finger is over the other
        // one.
        Assert.Equal((true, false), (hungry.isHappy, other.isHappy));

        _run.Player.LetGo(_run.PlaceOf(other.Owner.Name));
        _run.Run(0.3f);
        Assert.Equal((false, false, true), (hungry.isHappy, other.isComplete, food.canBePicked));
        Assert.Equal(home.X, food.Owner.Place.X, 0.01f);
        Assert.Equal(home.Y, food.Owner.Place.Y, 0.01f);
    }

    [Fact]
    public void Two_fingers_can_feed_two_at_once()
    {
        Arrive();
        Dolphin[] two = Game.dolphins[..2];
        // The places are taken before any finger is down, because PlaceOf would later follow the
        // food that is carried.
        Vector2[] bowls = [.. two.Select(dolphin => _run.PlaceOf(Game.GetFoodContainer(dolphin.neededFood)!.Owner.Name))];
        Vector2[] mouths = [.. two.Select(dolphin => _run.PlaceOf(dolphin.Owner.Name))];
        Put(TouchPhase.Began, 0, bowls[0]);
        Put(TouchPhase.Began, 1, bowls[1]);

        // A third one on what is carried already.
        Put(TouchPhase.Began, 2, bowls[0]);
        Put(TouchPhase.Ended, 2, bowls[0]);
        for (int i = 0; i < 2; i++)
            Put(TouchPhase.Moved, i, mouths[i]);
        _run.Run(0.2f);

        // Finger 0 feeds its dolphin alone. Finger 1 still holds its food, which keeps the second
        // dolphin happy but not complete.
        Put(TouchPhase.Ended, 0, mouths[0]);
        Assert.Equal((true, false, true), (two[0].isComplete, two[1].isComplete, two[1].isHappy));
        Put(TouchPhase.Ended, 1, mouths[1]);
        Assert.True(two[1].isComplete);
    }

    [Fact]
    public void Whoever_feeds_the_first_before_the_last_has_come_still_meets_all()
    {
        Enter();
        _run.Until(static () => Game.dolphins[0].Owner.Active, 3);
        // Fed by a direct call before the third dolphin has come. The round must go on all the
        // same: the third still appears and the first leaves.
        Game.dolphins[0].TryGetFood(Game.dolphins[0].neededFood);

        _run.Until(static () => Game.dolphins[2].Owner.Active, 10);
        _run.Run(2);
        Assert.False(Game.dolphins[0].Owner.Active);
    }

    [Fact]
    public void Who_does_nothing_is_shown_the_way_until_he_takes_something()
    {
        Arrive();
        PuzzleHinter hand = Game.hinter;
        _run.Until(() => hand.isHint, 6);
        _run.Run(10);
        Assert.True(hand.Owner.Active);

        FoodContainer food = Game.food[0];
        _run.Player.Hold(_run.PlaceOf(food.Owner.Name), new Vector2(640, 250));
        Assert.False(hand.Owner.Active);
        // Eight seconds are longer than the six within which the hand comes otherwise, so it is
        // the held food that keeps it away.
        _run.Run(8);
        Assert.False(hand.Owner.Active);

        _run.Player.LetGo(new Vector2(640, 250));
        _run.Until(() => hand.isHint, 6);
    }

    [Fact]
    public void Their_wishes_differ_from_visit_to_visit()
    {
        HashSet<FoodType> missing = [];
        for (int i = 0; i < 12; i++)
        {
            Arrive();
            // First throws when every kind is ordered, so each visit has to leave at least one
            // out. The set holds a kind once, so more than two in it means at least three
            // different kinds over twelve visits.
            missing.Add(Enum.GetValues<FoodType>().First(static kind => !Game.IsOrderedFood(kind)));
        }

        Assert.True(missing.Count > 2);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // with food in the hand
    public void A_pause_or_escape_takes_nothing_with_it(bool carries)
    {
        Arrive();
        FoodContainer food = Game.food[0];
        if (carries)
            _run.Player.Hold(_run.PlaceOf(food.Owner.Name), new Vector2(640, 250));

        PauseManager.SetPause(true);
        _run.Run(1);
        PauseManager.SetPause(false);
        // The finger is lifted only after the pause. Half a second later the food must be as free
        // as in the case where nobody touched it.
        if (carries)
            _run.Player.LetGo(new Vector2(640, 250));
        _run.Run(0.5f);
        Assert.Equal((false, true), (food.picked, food.canBePicked));

        _run.Player.Press(Key.Escape);
        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside, 10);
    }

    [Fact]
    public void With_a_wish_for_each_kind_nobody_waits_for_ever()
    {
        Arrive();
        // One kind is left and the first dolphin already wants it, so the answer has to be null
        // and not an endless search.
        Game.avaleableFood = Game.avaleableFood[..1];
        Game.dolphins[0].neededFood = Game.avaleableFood[0].foodType;

        Assert.Null(Game.GenerateNewFood());
    }

    private void Enter()
    {
        _run.Open("Dolphins");
        _run.Run(0.1f);
    }

    private void Arrive()
    {
        Enter();
        _run.Run(3);
    }

    private void Feed(Dolphin dolphin, FoodType kind) => _run.Drag(Game.GetFoodContainer(kind)!.Owner.Name, dolphin.Owner.Name);

    private void Put(TouchPhase phase, int finger, Vector2 place)
    {
        _run.Stage.Input.PutFinger(finger, phase, place);
        _run.Player.Frames(1);
    }
}
