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
        using DuelMatch match = new(MiniGameType.RockPaperScissors, null);

        Turn("Rock", "Scissors", "1", "0");
        Turn("Rock", "Rock", "1", "0");
        Turn("Scissors", "Rock", "1", "1");
        Turn("Paper", "Scissors", "1", "2");
        Turn("Scissors", "", "1", "3"); // who doesn't choose shows a rock
        match.Game.Until(() => match.End is not null);
        Assert.Equal((1, 3), match.End);

        match.PlayAgain();
        match.PlayAgain();
        Assert.Equal(("0", "0"), match.Score);
        for (int i = 1; i <= 3; i++)
            Turn("Paper", "Rock", i.ToString(), "0");
        match.Game.Until(() => match.End is not null);
        Assert.Equal((3, 0), match.End);

        void Turn(string first, string second, string one, string two)
        {
            WaitForChoice(match);
            match.Touch([Place(match, first + " coral"), .. second == "" ? Array.Empty<Vector2>() : [Place(match, second + " lagoon")]]);
            match.Game.Run(1.1f);
            Assert.Equal((one, two), match.Score);
        }
    }

    /// <summary>At the left end wins who shows the same again and again, as small children do; at the right end nothing helps but luck.</summary>
    [Theory]
    [InlineData(0, 10, 10)]
    [InlineData(0.5f, 0, 4)]
    [InlineData(1, 2, 8)]
    public void Levels_suit_whoever_always_shows_a_rock(float level, int fewest, int most)
    {
        using DuelMatch match = new(MiniGameType.RockPaperScissors, level);
        int won = 0;
        for (int i = 0; i < 10; i++, match.PlayAgain())
        {
            while (match.End is null)
            {
                match.Game.Until(() => CanChoose(match) || match.End is not null);
                if (match.End is null)
                    match.Touch(Place(match, "Rock coral"));
            }

            Assert.Equal(3, Math.Max(match.End.Value.First, match.End.Value.Second));
            won += match.End.Value.First == 3 ? 1 : 0;
        }

        Assert.InRange(won, fewest, most);
    }

    [Theory]
    [InlineData(true, RockPaperScissors.Scissors)] // a finger that was too early and waits
    [InlineData(false, RockPaperScissors.none)] // one that has gone again
    public void A_finger_may_wait_over_its_sign(bool stays, RockPaperScissors chosen)
    {
        using DuelMatch match = new(MiniGameType.RockPaperScissors, null);
        match.Game.Run(1);
        Vector2 sign = Place(match, "Scissors coral");
        match.Put(TouchPhase.Began, sign);
        if (!stays)
            match.Put(TouchPhase.Ended, sign);

        WaitForChoice(match);
        match.Game.Run(0.1f);
        Assert.Equal(chosen, match.Game.Find<MiniGameRPSPlayer>("Arm one").selectedHend);
    }

    [Fact]
    public void The_first_of_two_signs_counts()
    {
        using DuelMatch match = new(MiniGameType.RockPaperScissors, null);
        WaitForChoice(match);
        match.Touch(Place(match, "Paper coral"), Place(match, "Scissors coral"));
        match.Touch(Place(match, "Rock coral"));
        Assert.Equal(RockPaperScissors.Paper, match.Game.Find<MiniGameRPSPlayer>("Arm one").selectedHend);
    }

    [Fact]
    public void A_pause_takes_nothing_from_the_second()
    {
        using DuelMatch match = new(MiniGameType.RockPaperScissors, 0);
        match.Game.Run(1);
        Pause();
        WaitForChoice(match);
        Pause();
        Assert.True(CanChoose(match));
        match.Touch(Place(match, "Rock coral"));
        match.Game.Run(0.1f);
        Assert.Equal(("1", "0"), match.Score);

        void Pause()
        {
            match.Game.Tap("Pause");
            match.Game.Run(5);
            match.Game.Tap("Go on");
            match.Game.Run(0.2f);
        }
    }

    private static bool CanChoose(DuelMatch match) => match.Game.Find<Button>("Rock coral").Interactable;

    private static void WaitForChoice(DuelMatch match) => match.Game.Until(() => CanChoose(match));

    private static Vector2 Place(DuelMatch match, string sign) => match.Game.PlaceOf(sign);
}
