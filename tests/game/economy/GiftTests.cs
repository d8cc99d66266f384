/*
 * Checks the daily gifts over several visits to the house. _kept carries the preferences from one
 * GameRun to the next, and _now is the clock that each visit reads; a test moves it between
 * visits, and it stands still during one. Visit opens the house, waits 4 seconds and hands the
 * game to the test, which reads the cards through Open and the pointing hand through PointedAt.
 */
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.Kelmo_Tutorials;
using Leaflock.Host;

namespace Leaflock.Tests.Economy;

/// <summary>A gift for each day. A run of the game is a visit; hours pass between them.</summary>
public sealed class GiftTests
{
    private const string Key = "DailyReward_SavedData";

    private readonly PreferenceStore _kept = new();
    private DateTime _now = new(2027, 3, 4, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// Counts the fire engines among the saved products, so a gift that is paid twice shows up as
    /// 2.
    /// </summary>
    private static int Toys => ProductCollection.GetParams().savableParams.Count(static record => record.indexIdSO == (int)Thing.FireEngine);

    [Fact]
    public void The_first_gifts_come_with_the_second_visit_and_then_one_a_day()
    {
        Visit(static game => Assert.Empty(Open(game)), isFirst: true);
        Visit(static game =>
        {
            Assert.Equal(["DAY 1", "TODAY"], Open(game));
            Assert.Equal("Gift 2", PointedAt(game));
            game.Tap("Gift 2");
            // The second tap on the same card must not give a second toy.
            game.Tap("Gift 2");
            Assert.Equal(1, Toys);
            game.Run(1);
            Assert.Equal("Gift 1", PointedAt(game));
        });

        // One minute short of 24 hours nothing opens; the minute added further down completes the
        // day.
        _now = _now.AddMinutes(24 * 60 - 1);
        Visit(static game =>
        {
            Assert.Empty(Open(game));
            Assert.Equal(1, Toys);
        });

        // What was left lying is still there.
        _now = _now.AddMinutes(1);
        Visit(static game =>
        {
            Assert.Equal(["DAY 1", "DAY 2", "TODAY"], Open(game));
            // Gift 2 was taken on the last visit, so tapping it again leaves the toys at 1. The 25
            // coins come from gifts 1 and 3.
            game.Tap("Gift 2");
            game.Tap("Gift 1");
            game.Tap("Gift 3");
            Assert.Equal((1, 25), (Toys, CoinsDataStore.LoadCoins()));
            game.Run(3);
            Assert.Equal("Close", PointedAt(game));
        });
    }

    [Fact]
    public void A_clock_that_was_wrong_once_costs_no_gifts_and_earns_none()
    {
        Visit(static _ => { }, isFirst: true);
        DateTime today = _now;
        _now = new DateTime(2035, 1, 1, 12, 0, 0, DateTimeKind.Utc);
        Visit(static game => Assert.Equal(2, Open(game).Length));
        // Back from 2035, the day counts from the first visit with the right clock: nothing after
        // 0 and 23.9 hours, and a third card at 24.
        foreach ((double hours, int open) in new[] { (0, 0), (23.9, 0), (24, 3) })
        {
            _now = today.AddHours(hours);
            Visit(game => Assert.Equal(open, Open(game).Length));
        }
    }

    [Fact]
    public void Who_opens_the_last_one_first_gets_all_and_a_new_week_begins()
    {
        Visit(static _ => { }, isFirst: true);
        Begin(day: 6);
        Visit(static game =>
        {
            Assert.Equal(7, Open(game).Length);
            game.Tap("Gift 7");
            game.Tap("Gift 1");
            // Gift 2 is never tapped, yet its toy is there: once the last gift is opened, those
            // left over are paid as well.
            Assert.Equal((1, 45), (Toys, CoinsDataStore.LoadCoins()));
            game.Run(2);
            Assert.Empty(Open(game));
        });

        _now = _now.AddHours(24);
        Visit(static game => Assert.Equal(["TODAY"], Open(game)));
    }

    /// <summary>What the open cards say, when there are any to see.</summary>
    private static string[] Open(GameRun game) => game.Stage.Find<UIDailyRewardPanel>() is not { IsShown: true } ? [] :
        [.. game.Stage.FindAll<UIDailyRewardButton>().Where(static card => card.Owner.LocalScale.X > 0.5f).Select(static card => card._text.Text)];

    /// <summary>By the hand that shows what to tap.</summary>
    private static string? PointedAt(GameRun game) => game.Stage.FindAll<Finger>().Find(static hand => hand.Owner.IsActive)?.Owner.Parent?.Name;

    /// <summary>The game is ended without a word, right after what happened in it.</summary>
    private void Visit(Action<GameRun> play, bool isFirst = false)
    {
        using GameRun game = new(preferences: _kept);
        // Set before the house opens, because the panel decides by this clock which gifts are due.
        game.Stage.Device.UtcNow = () => _now;
        if (isFirst)
            Prefs.Delete(Key);
        game.Open("HouseInside");
        game.Run(4);
        play(game);
    }

    private void Begin(int day)
    {
        using GameRun game = new(preferences: _kept);
        // Puts the saved state straight into the shared store, without opening a scene. Days count
        // from 0, so day 6 opens seven cards.
        JsonData.Save(Key, new DailyRewardDataContainer { DailyRewardSavedData = new DailyRewardSavedData { FirstLaunch = false, CurrentDay = day } });
    }
}
