/*
 * Plays the money minigame with simulated fingers and checks scores, tearing, spawning and the
 * computer's play. The constructor opens the scene and starts a duel, so a test begins with a
 * running game held in _game and _duel. Put turns a place on the lawn into a screen touch and runs
 * one frame, while Lay swaps the money on the lawn for a single chosen piece. Start replaces
 * _duel, so a test that wants OnGameEnd has to subscribe after calling it.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.Kelmo_Tutorials;
using Leaflock.Game.MoneyGrabber;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>The piggy bank's money, pulled by one, two and more fingers.</summary>
public sealed class MoneyTests : IDisposable
{
    /// <summary>
    /// World positions at the left and right edge. Money brought to the left one counts for
    /// Player1.
    /// </summary>
    private static readonly Vector2 _basketOne = new(-8.9f, -1.2f), _basketTwo = new(8.9f, -1.2f);
    private GameRun _game = null!;
    private MiniGame_MoneyGrabber _duel = null!;

    public MoneyTests() => Begin(1);

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Both fingers deliver at the same pace, so the duel stays close. The second round repeats it
    /// with a new duel after PlayAgain has set the score back.
    /// </summary>
    [Fact]
    public void Two_play_at_once_until_one_has_twenty()
    {
        MiniGameResult? end = null;
        for (int round = 0; round < 2; round++)
        {
            Start(null);
            // Start has just put a new object into _duel, and a handler on the earlier one would
            // not hear this duel end.
            _duel.OnGameEnd += result => end = result;
            while (end is null)
            {
                // The duel may end during the wait, so the condition accepts that too. Otherwise
                // it could wait in vain for two free pieces and time out.
                _game.Until(() => end is not null || Free.Count > 1);
                if (end is null)
                    PullTogether(Free[0], _basketOne, Free[1], _basketTwo);
            }

            // The last piece may be worth more than what was missing, so the winner can pass 20:
            // 19 plus a piece of 3 makes 22.
            Assert.InRange(end.score, 20, 22);
            Assert.Equal(end.score, Math.Max(end.player1Score, end.player2Score));
            Assert.InRange(Math.Min(end.player1Score, end.player2Score), 1, 19);
            Assert.Equal(end.player1Score.ToString(), _game.Text("Score 1"));
            Assert.Empty(_duel._spawner.SpawnedMoney);
            // The loop above runs while end is null, so a result left here would skip the second
            // round.
            end = null;
            _game.Player.PlayAgain();
            Assert.Equal("0", _game.Text("Score 1"));
        }
    }

    [Fact]
    public void A_hand_shows_the_way_into_the_basket_until_something_is_in_it()
    {
        _game.Until(IsHandShown, 10);
        // Put runs one frame, which has to be enough for the hand to go when a finger comes down,
        // even on bare lawn.
        Put(0, TouchPhase.Began, default);
        Assert.False(IsHandShown());
        Put(0, TouchPhase.Ended, default);
        _game.Until(IsHandShown, 5);

        _game.DragInWorld(Free[0].Owner.Place, _basketOne, 1);
        _game.Until(() => _game.Text("Score 1") != "0", 3);
        // Until throws when its time is up, so the expected exception proves that no hand appeared
        // for 8 seconds.
        Assert.Throws<TimeoutException>(() => _game.Until(IsHandShown, 8));
    }

    [Fact]
    public void Two_fingers_pull_the_same_coin_and_never_tear_it()
    {
        Money coin = Lay(MoneyPieces.Coin, default);
        Put(0, TouchPhase.Began, new Vector2(-0.3f, 0));
        Put(1, TouchPhase.Began, new Vector2(0.3f, 0));
        // The pulls are equal and opposite, so the coin should stay near x = 0. The 1f below is a
        // tolerance, where an int would mean decimal places.
        Put(0, TouchPhase.Moved, new Vector2(-9, 2));
        Put(1, TouchPhase.Moved, new Vector2(9, 2));
        _game.Run(1);
        Assert.Equal(0, coin.Owner.Place.X, 1f);
        Assert.Equal(2, Handles.Count);

        Put(1, TouchPhase.Ended, new Vector2(9, 2));
        Put(0, TouchPhase.Moved, _basketOne);
        _game.Until(() => _duel.Player1.GetCurrentScore() == 1);
        _game.Run(1);
        // Finger 0 is still down here: the basket takes the coin and its handle without waiting
        // for the finger to lift.
        Assert.False(coin.Owner.Active);
        Assert.Empty(Handles);
        Put(0, TouchPhase.Ended, _basketOne);
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)] // both to the same side
    [InlineData(false, true)] // alone, as far as the screen is wide
    public void A_banknote_tears_when_it_is_pulled_apart(bool withFriend, bool tears)
    {
        // The lone finger starts near x = 6 and pulls 14 to the left, ending near -8. With a
        // friend the note lies in the middle and each finger moves about 6.
        Money note = Lay(MoneyPieces.Note, new Vector2(tears && !withFriend ? 6 : 0, -4.5f));
        Vector2 at = note.Owner.Place;
        Put(0, TouchPhase.Began, at - new Vector2(0.5f, 0));
        if (withFriend)
            Put(1, TouchPhase.Began, at + new Vector2(0.5f, 0));
        Put(0, TouchPhase.Moved, at - new Vector2(withFriend ? 6 : 14, 0));
        if (withFriend)
            Put(1, TouchPhase.Moved, at + new Vector2(tears ? 6 : -6, 0));
        // Tearing blocks the note at once, but it stays in the scene for a moment. The 0.7 seconds
        // below let it disappear.
        Assert.Equal(tears, note.Blocked);
        _game.Run(0.7f);
        Assert.Equal(!tears, note.Owner.Active);
        Assert.Equal(tears ? 0 : withFriend ? 2 : 1, Handles.Count);
        // A torn note pays neither player, and one that is still held has not been paid yet.
        Assert.Equal(0, _duel.Player1.GetCurrentScore() + _duel.Player2.GetCurrentScore());
        Put(0, TouchPhase.Ended, at);
        Put(1, TouchPhase.Ended, at);
    }

    [Fact]
    public void Fingers_on_the_lawn_and_on_busy_money_hold_nothing()
    {
        Money coin = Lay(MoneyPieces.Coin, new Vector2(-6, -1.2f));
        Put(0, TouchPhase.Began, new Vector2(-2, 0));
        // The finger lands exactly 1 above the coin's centre and must still catch it, while finger
        // 0 on the open lawn catches nothing.
        Put(1, TouchPhase.Began, new Vector2(-6, -0.2f)); // a small thumb comes down beside
        Put(1, TouchPhase.Moved, _basketOne);
        // The coin is blocked once the basket has it but before it is gone, which is the moment
        // when a third finger must not get hold of it.
        _game.Until(() => coin.Blocked);
        Put(2, TouchPhase.Began, coin.Owner.Place);
        Assert.Empty(Handles);
        for (int finger = 0; finger < 3; finger++)
            Put(finger, TouchPhase.Ended, default);
        _game.Run(1);
        Assert.Equal(1, _duel.Player1.GetCurrentScore());
    }

    [Fact]
    public void Nothing_leaves_the_lawn_however_hard_it_is_thrown()
    {
        // Each target lies beyond the limits of 10 and 6 checked below, so the pull itself tries
        // to take the coin out.
        foreach (Vector2 corner in (Vector2[])[new(-11, 7), new(11, 7), new(0, 7), new(0, -7), new(11, -7), new(-11, -7)])
        {
            Money coin = Lay(MoneyPieces.BigCoin, default);
            Put(0, TouchPhase.Began, default);
            // One frame for each thirtieth of the way gives the coin speed before the finger lets
            // go. For the corner (-11, 7), pull 15 is at (-5.5, 3.5).
            for (int pull = 1; pull <= 30; pull++)
                Put(0, TouchPhase.Moved, corner * pull / 30);
            Put(0, TouchPhase.Ended, corner);
            _game.Run(1);
            // A coin that is no longer active passes as well, since it may have gone into a basket
            // on the way.
            Assert.True(!coin.Owner.Active || Math.Abs(coin.Owner.Place.X) < 10 && Math.Abs(coin.Owner.Place.Y) < 6, $"{corner}: {coin.Owner.Place}");
        }
    }

    [Fact]
    public void The_computer_gets_each_piece_into_its_basket_from_wherever_it_lies()
    {
        // With a level the computer plays as Player2, so no finger is needed in this test.
        Start(1);
        _duel._spawner.StopSpawner();
        List<(ITemplate<Money>, Vector2)> pieces = [];
        // Coins of both sizes are tried at each coin place, and notes at the places meant for
        // notes.
        foreach (SceneObject place in _duel._spawner._spawnPoints_coin)
            pieces.AddRange([(MoneyPieces.Coin, place.Place), (MoneyPieces.BigCoin, place.Place)]);
        pieces.AddRange(_duel._spawner._spawnPoints_baks.Select(static place => ((ITemplate<Money>)MoneyPieces.Note, place.Place)));
        foreach ((ITemplate<Money> piece, Vector2 place) in pieces)
        {
            // The score goes back to zero for each piece, otherwise the points of the piece before
            // would end the wait below at once.
            _duel.Player2.ResetPlayer();
            Money money = Lay(piece, place);
            // The wait also ends when the piece is gone without points, so the assertion can name
            // the piece and its place instead of a bare timeout.
            _game.Until(() => _duel.Player2.GetCurrentScore() > 0 || !money.Owner.Active, 10);
            Assert.True(_duel.Player2.GetCurrentScore() > 0, $"{money.Owner.Name} at {place}");
        }
    }

    [Fact]
    public void Nobody_collecting_fills_the_lawn_and_no_more()
    {
        _game.Run(30);
        Assert.Equal(8, _duel._spawner.ActiveMoneyCount());
        for (int i = 0; i < 30; i++)
        {
            Free[0].Hide();
            _game.Run(2.5f);
        }

        // With 8 pieces at first and 30 replaced, money has appeared 38 times, yet the list holds
        // 25. Hidden pieces therefore have to be used again.
        Assert.Equal(25, _duel._spawner.SpawnedMoney.Count);
        Assert.Equal(8, _duel._spawner.ActiveMoneyCount());
    }

    [Fact]
    public void A_full_lawn_and_a_held_coin_leave_no_garbage()
    {
        // The lawn fills and the held coin settles before the measurement, so that it covers
        // steady play and not the first spawns.
        _game.Run(20);
        Money coin = Free[0];
        Put(0, TouchPhase.Began, coin.Owner.Place);
        Put(0, TouchPhase.Moved, new Vector2(0, -2));
        _game.Run(3);
        Assert.Equal(0, _game.GarbageOf(200));
        Put(0, TouchPhase.Ended, default);
    }

    // Games won of six. A small child needs three seconds for a piece, a grown-up less than one.
    [Theory]
    [InlineData(1.8f, 1.2f, 0, 5, 6)]
    [InlineData(1.8f, 1.2f, 1, 0, 1)]
    [InlineData(0.5f, 0.4f, 0, 6, 6)]
    [InlineData(0.5f, 0.4f, 1, 2, 5)]
    public void Easy_is_for_children_and_hard_for_their_parents(float search, float pull, float level, int least, int most)
    {
        int won = 0;
        for (int seed = 1; seed <= 6; seed++)
        {
            // Each seed gets a fresh run. The old one is closed before Begin overwrites the field,
            // and Dispose closes the last.
            _game.Dispose();
            Begin(seed);
            // Begin has already started a duel without a level, and this one against the computer
            // takes its place.
            Start(level);
            MiniGameResult? end = null;
            _duel.OnGameEnd += result => end = result;
            while (end is null)
            {
                // The computer goes on playing while the simulated player looks for a piece. With
                // 1.8 to search and 1.2 to pull, one piece takes 3 seconds.
                _game.Run(search);
                // The duel may have ended during the search, and with no free piece on the lawn
                // the player simply searches again.
                if (end is null && Free.LastOrDefault() is { } newest)
                    _game.DragInWorld(newest.Owner.Place, _basketOne, pull);
            }

            if (end.player1Score > end.player2Score)
                won++;
        }

        Assert.InRange(won, least, most);
    }

    /// <summary>
    /// Blocked money is already torn or on its way into a basket, so a finger could not take it.
    /// Each call builds a new list from the present state.
    /// </summary>
    private List<Money> Free => _duel._spawner.SpawnedMoney.FindAll(static money => money.Owner.IsActive && !money.Blocked);

    private List<MoneyDragFollower> Handles => _game.Stage.FindAll<MoneyDragFollower>();

    private void Begin(int seed)
    {
        _game = new GameRun(seed);
        _game.Open(nameof(Scenes.MiniGameBase));
        Start(null);
    }

    /// <summary>
    /// Null starts a duel for two people. A number sets the computer's strength, from 0 for easy to
    /// 1 for hard.
    /// </summary>
    private void Start(float? level) => _duel = (MiniGame_MoneyGrabber)_game.Player.StartDuel(MiniGameType.MoneyGrabber, level);

    /// <summary>Alone on the lawn for the moment.</summary>
    private Money Lay(ITemplate<Money> piece, Vector2 place)
    {
        MoneyGrabberSpawner spawner = _duel._spawner;
        // The spawner stops before the lawn is cleared, so that nothing new joins the piece. It
        // stays stopped for the rest of this duel.
        spawner.StopSpawner();
        spawner.DestroyAllMoney();
        (spawner._moneyToSpawn_coin, spawner._chanseToSpawnBaks) = ([piece], 0);
        // The coin list now holds just the wanted piece and the chance of a note is 0, so even a
        // note comes out through the coin list.
        Money money = spawner.GetMoney();
        money.Init(place);
        _game.Player.Frames(1);
        return money;
    }

    private void PullTogether(Money one, Vector2 to, Money two, Vector2 toTwo)
    {
        // The starting places are kept because the pieces move along with the fingers during the
        // loop.
        Vector2 from = one.Owner.Place, fromTwo = two.Owner.Place;
        for (int step = 0; step <= 30; step++)
        {
            TouchPhase phase = step == 0 ? TouchPhase.Began : step == 30 ? TouchPhase.Ended : TouchPhase.Moved;
            // This finger is set without running a frame, and Put below runs one for both. Two
            // calls of Put would move the fingers in turn instead of together.
            _game.Stage.Input.PutFinger(0, phase, Camera.Main!.ToScreen(Vector2.Lerp(from, to, step / 30f)));
            Put(1, phase, Vector2.Lerp(fromTwo, toTwo, step / 30f));
        }
    }

    private bool IsHandShown() => _game.Stage.Find<Finger>() is not null;

    private void Put(int finger, TouchPhase phase, Vector2 place)
    {
        _game.Stage.Input.PutFinger(finger, phase, Camera.Main!.ToScreen(place));
        _game.Player.Frames(1);
    }
}
