/*
 * Plays the TreasureMap puzzle by dragging pieces to their slots. Begin waits until pieces lie
 * ready, and Carry drags one from PlaceOf to SlotOf, both of which turn world places into the
 * screen points that fingers use. Pieces are taken from activeParts, which is filled up again
 * while more are left, so an empty list means that the map is finished. Results holds points and
 * stars; coins reach the store only when the scene is left.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.MapPuzzle;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class TreasureMapTests : IDisposable
{
    private readonly GameRun _run = new();

    public TreasureMapTests()
    {
        _run.Open("MainMenu");
        _run.Open("TreasureMap");
    }

    /// <summary>
    /// Looked up at each use, so a scene has to be open with its puzzle in it.
    /// </summary>
    private PuzzleGameCore Puzzle => _run.Find<PuzzleGameCore>("Puzzle");

    private static GameLevelProgressManager Results => GameLevelProgressManager.Instance!;

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// Dawdling for 35 s costs one star and half of the coins; after 300 s one star and one coin
    /// are left.
    /// </summary>
    [Theory]
    [InlineData(0, 3, 6)]
    [InlineData(35, 2, 3)]
    [InlineData(300, 1, 1)] // nobody goes home without a coin
    public void The_map_is_put_together_piece_by_piece_and_the_quick_earn_more(float rest, int stars, int coins)
    {
        Begin();
        Assert.Equal(4, Puzzle.activeParts.Count);
        while (Puzzle.activeParts.Count > 0)
        {
            // Whoever dawdles does so before the last ones.
            if (Puzzle.activeParts.Count == 1)
                _run.Run(rest);
            // The first entry is a new piece each time, since a placed one leaves the list. The
            // count is 1 only before the last piece, so the rest above is taken once.
            Carry(Puzzle.activeParts[0], default);
            _run.Run(1);
        }

        Assert.True(Puzzle.IsGameComplete());
        Assert.False(_run.Find("map-slot-5").IsActive);
        _run.Run(12);
        Assert.Equal((stars, coins), (Results.StarsInResult(), BalanceManager.PlayerBalance));
        // Read before leaving: the balance already shows the coins, but they are added to the
        // store on the way home.
        int before = CoinsDataStore.LoadCoins();
        _run.Tap("Continue");
        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside);
        _run.Run(4);
        Assert.Equal(before + coins, CoinsDataStore.LoadCoins());
    }

    [Fact]
    public void The_finished_map_is_admired_first_and_whoever_leaves_meanwhile_has_earned_his_coins()
    {
        Begin();
        while (Puzzle.activeParts.Count > 0)
        {
            Carry(Puzzle.activeParts[0], default);
            _run.Run(1);
        }

        // The results are not up yet, so Escape comes before any of the usual steps that hand out
        // coins. The full 6 for a quick player must be stored all the same.
        Assert.False(Results.fade.Owner.Active);
        int before = CoinsDataStore.LoadCoins();
        _run.Player.Press(Key.Escape);
        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside);
        _run.Run(4);
        Assert.Equal(before + 6, CoinsDataStore.LoadCoins());
    }

    /// <summary>
    /// The offset is in world units, and the limit of what still counts as hitting the slot lies
    /// between these two values.
    /// </summary>
    [Theory]
    [InlineData(1.19f, true)]
    [InlineData(1.25f, false)]
    public void A_piece_stays_where_it_belongs_and_flies_back_from_anywhere_else(float beside, bool isPlaced)
    {
        Begin();
        PuzzlePart part = Puzzle.activeParts[0];

        // Quicker than the piece follows.
        Carry(part, new Vector2(0, beside), 0.1f);
        // Asked right after the release, because the choice falls there; the flight back or the
        // clearing away takes the time that follows.
        Assert.Equal(isPlaced, Puzzle.piecesData[part.GetIndex].IsComplete);
        _run.Run(1.5f);

        Assert.Equal(!isPlaced, part.Owner.IsActive);
        // Four either way: a placed piece is replaced by another, and a missed one stays in the
        // list.
        Assert.Equal(4, Puzzle.activeParts.Count);
        Assert.False(Puzzle.piecesData[part.GetIndex].hint.Active);
        // A placed piece goes back to its start as well, only inactive.
        Assert.Equal(part.GetStartPoint.Place, part.Owner.Place);
    }

    [Fact]
    public void A_second_finger_takes_no_other_piece_away()
    {
        Begin();
        PuzzlePart first = Puzzle.activeParts[0], second = Puzzle.activeParts[1];
        _run.Stage.Input.PutFinger(0, TouchPhase.Began, PlaceOf(first));
        // The first finger must have its piece before the second comes down, or it would be open
        // which one was first.
        _run.Player.Frames(3);
        _run.Stage.Input.PutFinger(1, TouchPhase.Began, PlaceOf(second));
        _run.Run(0.5f);
        Vector2 slot = SlotOf(first);
        _run.Stage.Input.PutFinger(0, TouchPhase.Moved, slot);
        _run.Stage.Input.PutFinger(1, TouchPhase.Moved, slot);
        _run.Run(0.5f);
        Assert.Equal(second.GetStartPoint.Place, second.Owner.Place);

        // The idle finger is lifted first, and this must not make the other drop its piece.
        _run.Stage.Input.PutFinger(1, TouchPhase.Ended, slot);
        _run.Stage.Input.PutFinger(0, TouchPhase.Ended, slot);
        _run.Run(1);

        Assert.True(Puzzle.piecesData[first.GetIndex].IsComplete);
        // The second piece was refused only while the first was held, and can be carried as usual
        // now.
        Carry(second, default);
        Assert.True(Puzzle.piecesData[second.GetIndex].IsComplete);
    }

    [Fact]
    public void A_hand_shows_how_until_a_piece_is_taken_and_comes_again()
    {
        Begin();
        PuzzleHinter hand = Puzzle.hinter;
        _run.Run(1.5f);
        Assert.False(hand.isHint);
        // Begin has used up one second already, so the hand must appear between 2.5 and 4.5 s
        // after the pieces.
        _run.Until(() => hand.isHint, 2);
        Assert.Contains(Puzzle.activeParts, part => part.Owner.Place == hand.Owner.Place);

        _run.Stage.Input.PutFinger(0, TouchPhase.Began, PlaceOf(Puzzle.activeParts[0]));
        // Far longer than the hand needs to appear, so it is the held piece that keeps it away.
        _run.Run(8);
        Assert.False(hand.isHint);
        _run.Stage.Input.PutFinger(0, TouchPhase.Ended, PlaceOf(Puzzle.activeParts[0]));
        _run.Run(5.5f);
        Assert.True(hand.isHint);
    }

    [Fact]
    public void A_pause_costs_no_points()
    {
        Begin();
        Results.AddPoints(50);
        // One point is lost each second: 50 becomes 47. The extra 0.1 s makes sure that the third
        // loss has happened.
        _run.Run(3.1f);
        Assert.Equal(47, Results.progressPoints);

        _run.Tap("Pause");
        _run.Run(10);
        // Ten running seconds would have led to 37; one point is allowed for the moments around
        // the taps.
        Assert.InRange(Results.progressPoints, 46, 47);
        _run.Tap("Go on");
        _run.Run(3);
        Assert.InRange(Results.progressPoints, 43, 45);
    }

    private static Vector2 PlaceOf(PuzzlePart part) => Camera.Main!.ToScreen(part.Owner.Place);

    private void Begin()
    {
        _run.Until(() => Puzzle.activeParts.Count > 0);
        _run.Run(1);
    }

    /// <summary>
    /// The offset is added before the change to screen points, so it is measured in world units
    /// whatever the window size.
    /// </summary>
    private Vector2 SlotOf(PuzzlePart part, Vector2 beside = default) => Camera.Main!.ToScreen(Puzzle.piecesData[part.GetIndex].GetPosition().AsVector2() + beside);

    private void Carry(PuzzlePart part, Vector2 beside, float seconds = 0.3f) => _run.Drag(PlaceOf(part), SlotOf(part, beside), seconds);
}
