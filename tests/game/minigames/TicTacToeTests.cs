using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.TicTacToe;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>Twigs and daisies, played with the finger.</summary>
public sealed class TicTacToeTests
{
    /// <summary>Stones in the order in which they are tapped; a space begins another round, which the other player begins.</summary>
    [Theory]
    [InlineData("03142 304182 03142", 3, 0)]
    [InlineData("304182 03142 304182", 0, 3)]
    [InlineData("012435768 03142 03142 03142 03142 03142", 2, 3)] // the first round has no winner
    [InlineData("021356478 304182 03142", 3, 0)] // the last stone wins: no draw
    public void Friends_play_until_one_has_three_rounds(string stones, int first, int second)
    {
        using Match match = new(MiniGameType.TicTacToe);
        Play(match.Run, stones);
        Assert.Equal((first, second), match.Result());
    }

    [Fact]
    public void Another_match_begins_with_clean_stones_and_no_points()
    {
        using Match match = new(MiniGameType.TicTacToe);
        Play(match.Run, "012435768 304182 03142 304182");
        Assert.Equal((3, 0), match.Result());

        match.Restart();
        match.Run.Run(0.5f);
        Assert.All(Cells(match.Run), static cell => Assert.Equal(0, cell.index));
        Assert.Equal("0", match.Run.Text("Score 1"));

        Play(match.Run, "03142 03142 304182"); // the second one has just begun, so the first one does it twice
        Assert.Equal((3, 0), match.Result());
    }

    [Theory]
    [InlineData("03142", true, false)]
    [InlineData("03142 03142", false, true)]
    [InlineData("012435768", true, true)]
    public void The_end_of_a_round_stays_in_sight_with_whoever_won_it(string stones, bool isFirst, bool isSecond)
    {
        using Match match = new(MiniGameType.TicTacToe);
        GameRun run = match.Run;
        Play(run, stones);
        run.Run(1.8f);

        UIMiniGameService screen = UIMiniGameService.Instance!;
        Assert.Equal(stones.Split(' ')[^1].Length, Cells(run).Count(static cell => cell.index != 0));
        Assert.Equal((isFirst, isSecond), (screen._playerPanel1.IsShown, screen._playerPanel2.IsShown));
    }

    [Theory]
    [InlineData(0f, true)] // somebody who only sees what lies before him wins often
    [InlineData(1f, false)]
    public void The_level_decides_whether_a_small_child_wins(float level, bool isEasy)
    {
        int wins = 0;
        const int matches = 6;
        for (int seed = 1; seed <= matches; seed++)
        {
            using Match match = new(MiniGameType.TicTacToe, level, seed);
            for (int taps = 0; !match.IsOver && taps < 4000; taps++)
            {
                if (Wanted(Cells(match.Run)) is { } cell)
                    match.Run.Tap(cell.Owner.Name);
                match.Run.Run(0.2f);
            }

            wins += match.Result().First == 3 ? 1 : 0;
        }

        Assert.True(isEasy ? wins >= matches / 2 : wins <= 1, $"{wins} of {matches}");
    }

    /// <summary>Of two who never err nobody would ever get a point.</summary>
    [Fact]
    public void Somebody_careful_and_the_hardest_computer_come_to_an_end()
    {
        for (int seed = 1; seed <= 3; seed++)
        {
            using Match match = new(MiniGameType.TicTacToe, 1, seed);
            while (!match.IsOver && match.Run.Stage.Clock.Now < 600)
            {
                if (Wanted(Cells(match.Run), isCareful: true) is { } cell)
                    match.Run.Tap(cell.Owner.Name);
                match.Run.Run(0.3f);
            }

            Assert.Equal(3, match.Result().First);
        }
    }

    /// <summary>1 and 2 are the marks, the dots are free. The computer has the 2.</summary>
    [Theory]
    [InlineData("11. 22. ...", "5")] // wins before it defends itself
    [InlineData("1.1 .2. ...", "1")]
    [InlineData("1.. ... ...", "4")]
    [InlineData("... .1. ...", "0 2 6 8")]
    [InlineData("1.2 .1. 2.2", "7")] // a finished pair elsewhere doesn't hide the winning stone
    [InlineData("121 .2. 212", "3 5")]
    public void The_clever_computer_takes_the_best_stone(string board, string expected)
    {
        using GameRun run = new();
        run.Open("BareStage");
        TicTacToeService service = TicTacToeDuel.Template.Spawn().Owner.GetBelow<TicTacToeService>()!;
        service.Init();
        string marks = board.Replace(" ", "");
        for (int i = 0; i < marks.Length; i++)
            service.buttons[i].ChengButtonStatus(marks[i] == '.' ? 0 : marks[i] - '0');

        HashSet<int> chosen = [.. Enumerable.Range(0, 60).Select(_ => service.buttons.IndexOf(service.FindeButtonForAI(1)!))];
        Assert.Equal(expected, string.Join(' ', chosen.Order()));
    }

    [Fact]
    public void Two_fingers_lay_one_mark_and_nobody_plays_out_of_turn()
    {
        using Match match = new(MiniGameType.TicTacToe, 0.5f);
        GameRun run = match.Run;
        run.Run(1.5f);
        Fingers.TapBoth(run, "Cell0", "Cell8");
        Assert.Single(Cells(run), static cell => cell.index == 1);

        for (int i = 0; i < 9; i++)
            run.Tap($"Cell{i}"); // the panel still goes, then the computer thinks
        Assert.Single(Cells(run), static cell => cell.index != 0);

        run.Until(() => Cells(run).Exists(static cell => cell.index == 2));
    }

    private static List<ButtonTicTacToe> Cells(GameRun run) => run.Find<TicTacToeService>("Board").buttons;

    private static void Play(GameRun run, string stones)
    {
        foreach (string round in stones.Split(' '))
        {
            run.Until(() => Cells(run).TrueForAll(static cell => cell.index == 0), 5);
            foreach (char stone in round)
            {
                ButtonTicTacToe cell = Cells(run)[stone - '0'];
                for (int taps = 0; cell.index == 0 && taps < 40; taps++)
                {
                    run.Tap(cell.Owner.Name); // like a child: until it lies there
                    run.Run(0.1f);
                }
            }
        }
    }

    /// <summary>What makes three of one's own, else the first free one from the middle on. Who is careful also stops the other's three, and likes corners.</summary>
    private static ButtonTicTacToe? Wanted(List<ButtonTicTacToe> cells, bool isCareful = false)
    {
        int[][] lines = [[0, 1, 2], [3, 4, 5], [6, 7, 8], [0, 3, 6], [1, 4, 7], [2, 5, 8], [0, 4, 8], [2, 4, 6]];
        foreach (int mark in isCareful ? new[] { 1, 2 } : [1])
            foreach (int[] line in lines)
                if (line.Count(i => cells[i].index == mark) == 2 && Array.Find(line, i => cells[i].index == 0) is var free && cells[free].index == 0)
                    return cells[free];
        return (isCareful ? new[] { 4, 0, 2, 6, 8, 1, 3, 5, 7 } : [4, 1, 0, 5, 2, 8, 3, 6, 7]).Select(i => cells[i]).FirstOrDefault(static cell => cell.index == 0);
    }
}
