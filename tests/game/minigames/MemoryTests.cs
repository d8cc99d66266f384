/*
 * Plays whole matches of the card game by tapping cards and compares the scores. Cards reads the
 * table afresh from the current stage, and Play and Open use it to follow a given course of turns.
 * SmallChild instead plays by itself from a short memory, to measure how strong the computer is.
 * In all of them Blocked means that a card is turned up or turning, and Collected that its pair
 * has been found.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.MemoryCards;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>Hidden pairs, played with the finger.</summary>
public sealed class MemoryTests
{
    /// <summary>How many pairs each finds before turning up two different cards, beginning with the first player.</summary>
    [Theory]
    [InlineData(new[] { 6 }, 12, 0)]
    [InlineData(new[] { 0, 6 }, 0, 12)]
    [InlineData(new[] { 3, 3 }, 6, 6)]
    [InlineData(new[] { 2, 2, 2 }, 8, 4)]
    public void Whoever_finds_a_pair_goes_on(int[] turns, int first, int second)
    {
        using Match match = new(MiniGameType.Memory);
        // A pair is worth two points. With 2, 2, 2 the first player finds two pairs, then the
        // second two, then the first the last two: 8 to 4.
        Play(match.Run, turns);
        Assert.Equal((first, second), match.Result());
    }

    [Fact]
    public void Another_match_has_the_same_cards_on_the_same_places()
    {
        using Match match = new(MiniGameType.Memory);
        // The cards need this time to reach their places, or the layouts would be compared while
        // they move.
        match.Run.Run(2);
        string before = Layout();
        Play(match.Run, [6]);
        Assert.Equal((12, 0), match.Result());

        match.Restart();
        match.Run.Run(2);
        Assert.Equal(before, Layout());

        // The second player gets everything only if the first one begins again and misses, so this
        // also checks whose turn it is after a restart.
        Play(match.Run, [0, 6]);
        Assert.Equal((0, 12), match.Result());
    }

    [Theory]
    [InlineData(0f, 45, 60)] // a child who remembers the last few cards beats it
    [InlineData(0.5f, 21, 39)]
    [InlineData(1f, 0, 15)]
    public void The_level_decides_whether_a_small_child_wins(float level, float least, float most)
    {
        float wins = 0;
        const int matches = 60;
        for (int seed = 1; seed <= matches; seed++)
        {
            using Match match = new(MiniGameType.Memory, level, seed);
            match.Run.Run(2);
            SmallChild child = new(match.Run);
            // Taps go on during the computer's turn as well. The limit only keeps a match that
            // never ends from hanging the test.
            for (int taps = 0; !match.IsOver && taps < 2000; taps++)
                child.Tap();

            (int first, int second) = match.Result();
            // Six pairs at two points each; whatever the level, none may be lost or counted twice.
            Assert.Equal(12, first + second);
            // A draw of 6 to 6 is half a win, which is why wins is not a whole number.
            wins += first > second ? 1 : first == second ? 0.5f : 0;
        }

        Assert.InRange(wins, least, most);
    }

    [Fact]
    public void Fingers_that_come_too_many_or_too_early_turn_nothing()
    {
        using Match match = new(MiniGameType.Memory, 0);
        GameRun run = match.Run;
        run.Run(2);
        (MemoryCard one, MemoryCard other) = (Cards()[0], Cards().Find(card => card.TypeID != Cards()[0].TypeID)!);
        (string first, string second) = (Rename(one, "One"), Rename(other, "Other"));

        // Either card may win the race between the two fingers, so the checks below ask only that
        // exactly one is open.
        Fingers.TapBoth(run, first, second);
        run.Tap(second); // while the first one turns
        run.Tap(first);
        Assert.Single(Cards(), static card => card.Blocked);

        run.Run(1);
        run.Tap(first); // it lies open already
        run.Run(0.5f);
        Assert.Single(Cards(), static card => card.Blocked);

        // Taps whichever of the two is still covered. They are of different types, so this ends
        // the turn without a pair.
        run.Tap(one.Blocked ? second : first);
        run.Run(0.5f);
        foreach (MemoryCard card in Cards())
            run.Tap(run.Player.PlaceOf(card.Owner)); // two are open, and then it is the computer's turn
        Assert.True(Cards().Count(static card => card.Blocked) <= 2);
    }

    [Fact]
    public void A_finger_that_slips_on_a_card_turns_it_all_the_same()
    {
        using Match match = new(MiniGameType.Memory);
        match.Run.Run(3);
        MemoryCard card = Cards()[0];
        Vector2 place = match.Run.Player.PlaceOf(card.Owner);
        // The finger slides about 32 units in 0.12 seconds, which must still count as a tap.
        match.Run.Drag(place, place + new Vector2(30, 10), 0.12f);
        Assert.True(card.Blocked);
    }

    private static string Rename(MemoryCard card, string name) => card.Owner.Name = name;

    /// <summary>
    /// Sorted by place, so that the first card is the same one however the stage lists them.
    /// </summary>
    private static List<MemoryCard> Cards() => [.. Stage.Current.FindAll<MemoryCard>().OrderBy(static card => card.Owner.Place.Y).ThenBy(static card => card.Owner.Place.X)];

    /// <summary>
    /// Places are rounded to a tenth, so tiny differences don't count as another layout.
    /// </summary>
    private static string Layout() => string.Join(' ', Cards().Select(static card => $"{card.TypeID}@{card.Owner.Place.X:0.0},{card.Owner.Place.Y:0.0}").Order());

    /// <summary>
    /// Each number is one turn: that many pairs, then two different cards to pass the turn on. Taps
    /// work the same for both players, so the order of turns alone decides who scores.
    /// </summary>
    private static void Play(GameRun run, int[] turns)
    {
        run.Run(1.5f);
        foreach (int pairs in turns)
        {
            for (int i = 0; i < pairs; i++)
            {
                // Takes both cards of the first type that is left; waiting until they are
                // collected keeps the next taps from being ignored.
                MemoryCard[] pair = [.. Cards().Where(static card => !card.Collected).GroupBy(static card => card.TypeID).First()];
                Open(run, pair[0]);
                Open(run, pair[1]);
                run.Until(() => pair[1].Collected, 3);
            }

            MemoryCard[] left = [.. Cards().Where(static card => !card.Collected).DistinctBy(static card => card.TypeID).Take(2)];
            // After the last pair nothing is left to miss with, and the match is over.
            if (left.Length < 2)
                continue;

            Open(run, left[0]);
            Open(run, left[1]);
            // Covered again means that the turn has passed on, so the next number belongs to the
            // other player.
            run.Until(() => !left[1].Blocked, 3);
        }
    }

    private static void Open(GameRun run, MemoryCard card)
    {
        // A tap that comes too early turns nothing, so it is repeated until the card reacts. After
        // 60 it gives up without a word, and the caller's wait has to notice.
        for (int taps = 0; !card.Blocked && taps < 60; taps++)
        {
            run.Tap(run.Player.PlaceOf(card.Owner));
            run.Run(0.1f);
        }
    }

    /// <summary>Taps one card after another, and knows the last four that were shown.</summary>
    private sealed class SmallChild
    {
        private const int Span = 4;
        private readonly GameRun _run;
        private readonly List<MemoryCard> _known = [];

        public SmallChild(GameRun run)
        {
            _run = run;
            // Listens to the cards that exist now, so the child must be made after they are dealt.
            // It sees what the computer turns up too.
            foreach (MemoryCard card in Cards())
                card.OnShown += Remember;
        }

        public void Tap()
        {
            List<MemoryCard> free = Cards().FindAll(static card => !card.Collected && !card.Blocked);
            MemoryCard? open = Cards().Find(static card => !card.Collected && card.Blocked);
            // With one card open it looks for the partner it remembers, otherwise for a pair of
            // which it remembers both cards.
            MemoryCard? wanted = open is not null
                ? _known.Find(card => card != open && card.TypeID == open.TypeID && !card.Collected)
                : _known.Find(card => !card.Collected && _known.Exists(other => other != card && other.TypeID == card.TypeID));
            // Knowing nothing useful, it prefers a card it doesn't remember and only then takes
            // any covered one.
            wanted ??= free.Find(card => !_known.Contains(card)) ?? free.FirstOrDefault();
            if (wanted is not null)
                _run.Tap(_run.Player.PlaceOf(wanted.Owner));
            // Time passes even when nothing was tapped, or the computer would never get its turn
            // done.
            _run.Run(0.5f);
        }

        private void Remember(MemoryCard card)
        {
            // Removed first, so a card seen again becomes the newest and isn't kept twice. After
            // A, B, C, D, then B, then E, it knows C, D, B and E.
            _known.Remove(card);
            _known.Add(card);
            if (_known.Count > Span)
                _known.RemoveAt(0);
        }
    }
}
