/*
 * Builds tic-tac-toe on a board of nine stones. Stone makes each square and adds its
 * ButtonTicTacToe to a list that becomes the service's buttons, and all five states work on that
 * one service. The loop and end states both have the first player's turn as their jump target. The
 * end state also shares its Line with the object that gives the winning line round ends.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.TicTacToe;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Twigs and daisies on nine stepping stones.</summary>
internal static class TicTacToeDuel
{
    /// <summary>
    /// TouchSize has to stay below Column and Row, or neighbouring touch boxes overlap. Now 3.05 -
    /// 2.6 leaves 0.45 between columns, and 2.95 - 2.6 leaves 0.35 between rows.
    /// </summary>
    private const float Size = 1.12f, Column = 3.05f, Row = 2.95f, TouchSize = 2.6f;

    /// <summary>The computer always errs now and then: else a careful player and it would draw for ever.</summary>
    private const int HardestLevel = 16;

    private static readonly Vector2 _middle = new(0, -1.1f);
    private static readonly Color _honey = Color.Hex("#f7b845");

    public static readonly Template<MiniGameBase> Template = new("MiniGames/TicTacToe", static () =>
    {
        // Stone fills this as the loop runs, so a cell's place in the list is its square's index:
        // 0 to 2 in the top row, 6 to 8 in the bottom one.
        List<ButtonTicTacToe> cells = [];
        SceneObject board = new("Board", _middle.X, _middle.Y);
        for (int i = 0; i < 9; i++)
            board.Children.Add(Stone(i, cells));
        TicTacToeService service = new() { buttons = cells };
        board.Components.Add(service);

        Line line = new() { Order = DuelOrder.Things + 1, Width = 0.28f, Tint = _honey, InWorldSpace = true };
        MiniGameTTTState_PlayerTurn first = new() { _isFirstPlayer = true, _toeService = service }, second = new() { _toeService = service };
        MiniGameStateMachine machine = new();
        machine._allStates =
        [
            new MiniGameTTTState_Init { _ticTacToeService = service }, first, second,
            new MiniGameTTTState_loop { _miniGameStateMachine = machine, _stateToJump = first, _ticTacToeService = service },
            new MiniGameTTTState_End
            {
                _ticTacToeService = service, _PlayerTurn_1 = first, _PlayerTurn_2 = second, _LineRenderer = line,
                _miniGameStateMachine = machine, _stateToJump = first, _timeToCheer = 1.8f, _timeForDraw = 1.4f,
                _clearSound = new SoundData { Name = "SFX_leaves_2" }, _drawSound = new SoundData { Name = "SFX_clap_1" },
            },
        ];
        // Keep this after the list of states is filled and before first.Owner and second.Owner are
        // read below, since nothing else here puts the states on scene objects.
        SceneObject[] steps = DuelSteps.Apart(machine);

        SceneObject game = new("TicTacToe")
        {
            Components = { machine, new MiniGame_TicTacToe { _player1State = first.Owner, _player2State = second.Owner, _stateMachine = machine, _maxAIDifficulty = HardestLevel } },
            Children = { Supply(-6.5f, "mark-twigs", "basket-one"), Supply(6.5f, "mark-daisy", "basket-two"), board, WinningLine(line), DuelSurroundings.Toys() },
        };
        foreach (SceneObject step in steps)
            game.Children.Add(step);
        return game;
    });

    private static SceneObject Stone(int index, List<ButtonTicTacToe> cells)
    {
        // Spreads three drawings so that no row or column repeats one: from the top the rows are 1
        // 3 2, 2 1 3 and 3 2 1. Stone 5, for example, gets (10 + 1) % 3 + 1 = 3.
        SceneObject drawing = DuelPicture.At($"step-stone-{(index * 2 + index / 3) % 3 + 1}", 0, 0, Size, DuelOrder.Board);
        SceneObject mark = DuelPicture.At("mark-twigs", 0, 0.03f, Size, DuelOrder.Things);
        SceneObject effect = new("Joy") { Components = { Joy() } };
        ButtonTicTacToe cell = new()
        {
            _spriteRenderer = mark.Get<Sprite>()!, _playerX = Pictures.Get("mark-twigs"), _playerO = Pictures.Get("mark-daisy"),
            _soundX = new SoundData { Name = "SFX_log_set_1" }, _soundO = new SoundData { Name = "SFX_flower_grow_1" },
            _pfxWin = effect.Get<Particles>()!, _animCurve = Curve.Resting((0, 0), (0.6f, 1.12f), (1, 1)),
        };
        // The mark is made with the twigs picture, so it must be off at the start, or all nine
        // squares would look taken.
        mark.Get<Sprite>()!.Enabled = false;
        cells.Add(cell);
        // Turns the index into a place around the middle stone: 0 gives (-3.05, 2.95), 4 gives (0,
        // 0) and 8 gives (3.05, -2.95).
        return new SceneObject($"Stone {index}", (index % 3 - 1) * Column, (1 - index / 3) * Row)
        {
            Children =
            {
                drawing,
                new($"Cell{index}")
                {
                    Components =
                    {
                        new BoxCollider { Size = new Vector2(TouchSize) }, new Button(), cell,
                        new TouchNudge { _drawing = drawing, _sound = new SoundChoice("SFX_step_stone") },
                    },
                    Children = { mark, effect },
                },
            },
        };
    }

    private static Particles Joy() => new()
    {
        Order = DuelOrder.Front, Pictures = Effects.Drawings("leaf-1", "leaf-2", "leaf-3", "sparkle", "sparkle"), Burst = 10, PlayOnEnable = false,
        Life = (0.6f, 1.1f), Speed = (2, 4.5f), Size = (0.4f, 0.7f), Spin = (-220, 220), From = new Vector2(0.5f), Force = new Vector2(0, -3), Drag = 1.6f,
        ColorOverLife = Effects.FadeOut(Color.White),
    };

    private static SceneObject WinningLine(Line line)
    {
        SceneObject first = End(line), last = End(line);
        return new SceneObject("Winning line") { Components = { line, new LineEnds { _line = line, _first = first, _last = last } }, Children = { first, last } };
    }

    private static SceneObject End(Line line)
    {
        const int corners = 20;
        // A filled circle of 20 points whose radius is half the line's width, 0.14, so it rounds
        // off the line's end. Width, Tint and Order are copied here, so the line must have its
        // values before End is called.
        Line disc = new() { Order = line.Order, Tint = line.Tint, Filled = true };
        for (int i = 0; i < corners; i++)
            disc.Points.Add(line.Width / 2 * new Vector2(MathF.Cos(i * MathF.Tau / corners), MathF.Sin(i * MathF.Tau / corners)));
        // Starts far above the board, to be out of the way until it is moved to an end of the
        // line.
        return new SceneObject("End", 0, 1000) { Components = { disc } };
    }

    /// <summary>A basket from which the marks seem to come.</summary>
    private static SceneObject Supply(float x, string mark, string basket)
    {
        SceneObject one = DuelPicture.At(mark, -0.5f, 0.35f, 0.46f, DuelOrder.Board + 1), two = DuelPicture.At(mark, 0.45f, 0.3f, 0.46f, DuelOrder.Board + 1);
        (one.Angle, two.Angle) = (-14, 20);
        return DuelPicture.Basket(basket, x, 1.5f, 0.8f, one, two);
    }
}
