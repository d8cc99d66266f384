using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.ArrowWheel;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>Arrows thrown by fingers on both halves of the screen.</summary>
public sealed class ArrowTests
{
    private const double LongFrame = 1 / 30.0;

    private static readonly Vector2 _left = new(200, 400);

    private static Vector2 Right => new(Device.Screen.X - 200, 400);

    [Fact]
    public void Two_fingers_throw_until_somebody_has_five_coins_and_then_again()
    {
        using Match match = new(MiniGameType.ArrowThrower, null);
        for (int round = 0; round < 2; round++, match.Restart())
        {
            Assert.Equal(("0", "0"), match.Score);
            (string, string) last = default;
            while (!match.IsOver)
            {
                last = match.Score;
                Fingers.Tap(match.Run, _left, Right);
                match.Run.Run(0.1f);
            }

            (int first, int second) = match.Result();
            Assert.InRange(Math.Max(first, second), 5, 12);
            Assert.Equal((first.ToString(), second.ToString()), last);
            Assert.Null(match.Run.Stage.Find<Arrow>());
        }
    }

    /// <summary>
    /// At the left end a small child who throws whenever it likes wins more often than not, at the right end somebody who
    /// sees every coin has to work. Of ten matches; so few alone would be luck.
    /// </summary>
    [Theory]
    [InlineData(0, false, 6, 10)]
    [InlineData(0.5f, false, 2, 8)]
    [InlineData(0.5f, true, 9, 10)]
    [InlineData(1, false, 0, 1)]
    [InlineData(1, true, 1, 7)]
    public void Levels_suit_children_and_adults(float level, bool isAdult, int fewest, int most)
    {
        using Match match = new(MiniGameType.ArrowThrower, level);
        int won = 0;
        for (int i = 0; i < 40; i++, match.Restart())
        {
            Play(match, isAdult, new Random(i));
            won += match.Game.Result.player1Score > match.Game.Result.player2Score ? 1 : 0;
        }

        Assert.InRange(won / 4f, fewest, most);
    }

    [Fact]
    public void An_arrow_without_room_still_takes_what_lies_there()
    {
        using Match match = Still(ArrowCircleBonusType.coin);
        Fingers.Tap(match.Run, _left);
        match.Run.Run(0.5f);
        Assert.Equal(("1", "0"), match.Score);
        Assert.Single(Wheel(match).arrowsOnCircle);

        // Only just beside the first one.
        Wheel(match)._arrowCircleBonuses[1].Angle = 9;
        Fingers.Tap(match.Run, _left);
        match.Run.Run(0.5f);
        Assert.Equal(("2", "0"), match.Score);
        Assert.Single(Wheel(match).arrowsOnCircle);
        match.Run.Until(() => match.Run.Stage.FindAll<Arrow>().Count() == 3);
    }

    [Fact]
    public void A_picture_that_stops_for_a_moment_lets_no_arrow_through()
    {
        using Match match = Still(ArrowCircleBonusType.none);
        Fingers.Tap(match.Run, _left, Right);
        match.Run.Stage.Frame(0.3);
        match.Run.Run(0.1f);
        Assert.Equal([-2.86f, 2.86f], Wheel(match).arrowsOnCircle.Select(static arrow => MathF.Round(arrow.Owner.Place.X, 2)).Order());
    }

    /// <summary>Nothing is thrown at a wheel that isn't there, nor with an arrow that isn't ready; a wheel falls once.</summary>
    [Fact]
    public void A_throw_at_the_wrong_time_does_nothing()
    {
        using Match match = new(MiniGameType.ArrowThrower, null);
        match.Run.Run(2.5f);
        Arrow arrow = match.Game.Owner.GetBelow<ArrowSpawner>()!._arrowForPlayer1!;
        Vector2 ready = arrow.Owner.Place;
        Fingers.Tap(match.Run, _left, Right);
        Assert.True(arrow.Owner.Place.X > ready.X); // it would like to
        match.Run.Until(() => !Wheel(match).Blocked);
        Assert.Empty(Wheel(match).arrowsOnCircle);
        match.Run.Run(0.3f);
        Assert.Equal(ready, arrow.Owner.Place);

        Fingers.Tap(match.Run, _left);
        Fingers.Tap(match.Run, _left);
        match.Run.Run(0.5f);
        Assert.Single(Wheel(match).arrowsOnCircle);

        int fallen = 0;
        Wheel(match).OnCircleEnd += () => fallen++;
        Wheel(match).ResetCircle();
        Wheel(match).ResetCircle();
        Fingers.Tap(match.Run, _left);
        match.Run.Run(2.5f);
        Assert.Equal(1, fallen);
        Assert.False(Wheel(match).Blocked);
        Assert.Empty(Wheel(match).arrowsOnCircle);
    }

    /// <summary>A match whose wheel stands still and has only one kind of bonus.</summary>
    private static Match Still(ArrowCircleBonusType bonus)
    {
        Match match = new(MiniGameType.ArrowThrower, null);
        ArrowCircle wheel = Wheel(match);
        wheel._speed = 0;
        wheel._bonusSettingsCollectionSO = new BonusSettingsCollectionSO { bonusCollection = [new BonusSettings { type = bonus }] };
        wheel.InitAllBonus();
        match.Run.Run(3.2f);
        return match;
    }

    private static void Play(Match match, bool isAdult, Random dice)
    {
        Clock clock = match.Run.Stage.Clock;
        for (double next = 0; !match.IsOver; match.Run.Stage.Frame(LongFrame))
        {
            if (clock.Now < next || isAdult && !IsCoinNear(Wheel(match)))
                continue;

            next = clock.Now + (isAdult ? 0.6 : 1.2 + dice.NextDouble());
            Fingers.Tap(match.Run, _left);
        }
    }

    /// <summary>The wheel turns on by ten degrees while the arrow flies.</summary>
    private static bool IsCoinNear(ArrowCircle wheel) =>
        Array.Exists(wheel._arrowCircleBonuses, bonus => bonus.isCoin && !bonus.Collected && CircleAngle.Distance(bonus.Angle, (wheel.Owner.Angle + 10) % 360) < 10);

    private static ArrowCircle Wheel(Match match) => match.Run.Find<ArrowCircle>("Wheel");
}
