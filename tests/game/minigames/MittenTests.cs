/*
 * Plays rock, paper, scissors with taps on the glass and compares the score, the result or the
 * sign an arm has taken. Each test makes a Match of its own, waits until choosing is open, taps
 * the places of the signs, lets time pass and only then looks. The coral signs belong to the first
 * player and the lagoon ones to the second. Without the wait a tap would come too early and choose
 * nothing.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Mittens;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>Rock, paper, scissors with the fingers on the glass: one second for each choice.</summary>
public sealed class MittenTests
{
    [Fact]
    public void Two_fingers_play_until_one_has_three_points_and_then_again()
    {
        using Match match = new(MiniGameType.RockPaperScissors, null);

        // The last two values are the whole score after the turn, not what the turn brought: a
        // draw repeats the line before.
        Turn("Rock", "Scissors", "1", "0");
        Turn("Rock", "Rock", "1", "0");
        Turn("Scissors", "Rock", "1", "1");
        Turn("Paper", "Scissors", "1", "2");
        Turn("Scissors", "", "1", "3"); // who doesn't choose shows a rock
        Assert.Equal((1, 3), match.Result());

        // The same match goes on after a restart, so points left over from the first game would
        // show up at once.
        match.Restart();
        Assert.Equal(("0", "0"), match.Score);
        // Paper beats rock each time, so the number of the turn is also the first player's score.
        for (int i = 1; i <= 3; i++)
            Turn("Paper", "Rock", i.ToString(), "0");
        Assert.Equal((3, 0), match.Result());

        void Turn(string first, string second, string one, string two)
        {
            WaitForChoice(match);
            // Both fingers come down in one call; an empty second sign leaves only the first
            // finger.
            Fingers.Tap(match.Run, [Place(match, first + " coral"), .. second == "" ? Array.Empty<Vector2>() : [Place(match, second + " lagoon")]]);
            // A little more than the one second for choosing, so that the turn has been counted.
            match.Run.Run(1.1f);
            Assert.Equal((one, two), match.Score);
        }
    }

    /// <summary>At the left end wins who shows the same again and again, as small children do, and no order of signs goes on for ever; at the right end nothing helps but luck.</summary>
    [Theory]
    [InlineData("Rock", 0, 10, 10)]
    [InlineData("Scissors Paper Rock", 0, 1, 9)]
    [InlineData("Rock", 0.5f, 0, 4)]
    [InlineData("Rock Paper Scissors", 0.65f, 1, 9)]
    [InlineData("Rock", 1, 2, 8)]
    public void Levels_suit_whoever_shows_the_same_or_all_in_turn(string signs, float level, int fewest, int most)
    {
        using Match match = new(MiniGameType.RockPaperScissors, level);
        string[] shown = signs.Split(' ');
        int won = 0;
        for (int i = 0; i < 10; i++, match.Restart())
        {
            (string, string) score = default;
            // Sixty turns are the limit: a game still undecided by then leaves the loop and fails
            // at the score of 3 below.
            for (int turn = 0, draws = 0; !match.IsOver && turn < 60; turn++)
            {
                match.Run.Until(() => CanChoose(match) || match.IsOver);
                // Must come before the score is remembered anew. In the first turn the remembered
                // score is still empty, so the count starts at 0; after that eight unchanged
                // scores in a row are allowed, and a ninth fails.
                draws = score == match.Score ? draws + 1 : 0;
                Assert.InRange(draws, 0, 8);
                score = match.Score;
                // The signs come round in turn: of three, turn 4 shows number 4 % 3 = 1, the
                // second one.
                if (!match.IsOver)
                    Fingers.Tap(match.Run, Place(match, shown[turn % shown.Length] + " coral"));
            }

            Assert.Equal(3, match.Game.Result.score);
            won += match.Game.Result.player1Score == 3 ? 1 : 0;
        }

        // The computer's luck varies, hence a range: 0 to 4 lets it lose some games, while 10 to
        // 10 allows no slip.
        Assert.InRange(won, fewest, most);
    }

    [Theory]
    [InlineData(true, RockPaperScissors.Scissors)] // a finger that was too early and waits
    [InlineData(false, RockPaperScissors.none)] // one that has gone again
    public void A_finger_may_wait_over_its_sign(bool stays, RockPaperScissors chosen)
    {
        using Match match = new(MiniGameType.RockPaperScissors, null);
        match.Run.Run(1);
        Vector2 sign = Place(match, "Scissors coral");
        Fingers.Put(match.Run, TouchPhase.Began, sign);
        if (!stays)
            Fingers.Put(match.Run, TouchPhase.Ended, sign);

        WaitForChoice(match);
        // A finger that came too early counts only once choosing is open, so it needs a moment
        // after that.
        match.Run.Run(0.1f);
        Assert.Equal(chosen, match.Run.Find<MiniGameRPSPlayer>("Arm one").selectedHend);
    }

    [Fact]
    public void The_first_of_two_signs_counts()
    {
        using Match match = new(MiniGameType.RockPaperScissors, null);
        WaitForChoice(match);
        // Paper has to hold against a second finger in the same call and against a later one.
        Fingers.Tap(match.Run, Place(match, "Paper coral"), Place(match, "Scissors coral"));
        Fingers.Tap(match.Run, Place(match, "Rock coral"));
        Assert.Equal(RockPaperScissors.Paper, match.Run.Find<MiniGameRPSPlayer>("Arm one").selectedHend);
    }

    [Fact]
    public void A_pause_takes_nothing_from_the_second()
    {
        using Match match = new(MiniGameType.RockPaperScissors, 0);
        match.Run.Run(1);
        Pause();
        // One pause falls before choosing opens and one into it; five seconds would use up the
        // single second if its clock ran on.
        WaitForChoice(match);
        Pause();
        Assert.True(CanChoose(match));
        Fingers.Tap(match.Run, Place(match, "Rock coral"));
        match.Run.Run(0.1f);
        Assert.Equal(("1", "0"), match.Score);

        void Pause()
        {
            match.Run.Tap("Pause");
            match.Run.Run(5);
            match.Run.Tap("Go on");
            match.Run.Run(0.2f);
        }
    }

    [Fact]
    public void Waiting_for_a_choice_leaves_no_garbage()
    {
        using Match match = new(MiniGameType.RockPaperScissors);
        WaitForChoice(match);
        // A whole turn passes without a choice first, so that what is made only once isn't
        // measured.
        match.Run.Run(2);
        WaitForChoice(match);
        match.Run.Run(0.1f);
        Assert.Equal(0, match.Run.GarbageOf(30));
    }

    private static bool CanChoose(Match match) => match.Run.Find<Button>("Rock coral").Interactable;

    private static void WaitForChoice(Match match) => match.Run.Until(() => CanChoose(match));

    private static Vector2 Place(Match match, string sign) => match.Run.PlaceOf(sign);
}
