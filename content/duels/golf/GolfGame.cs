/*
 * Builds the golf duel as one tree of objects inside a template's factory. Two state machines are
 * nested: steps runs the game from loading a course to the end, and its LevelLoop state holds
 * turns, the machine with one state for each player. Both turns, the loading, the countdown and
 * the loop back share a single MiniGolfBall, so the ball is built before them. Ball makes that
 * object and is handed the confetti, which hangs elsewhere in the tree.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.MiniGolf;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Mini golf on the lawn: the ball, both players' turns and the steps of the game.</summary>
internal static class GolfGame
{
    /// <summary>
    /// The solid collider and the rolling picture both use BallRadius, so the drawing turns at the
    /// rate that fits its collisions. TouchRadius only sizes a trigger: a finger may land 0.9 from
    /// the middle, while the ball still meets walls at 0.34.
    /// </summary>
    private const float BallRadius = 0.34f, TouchRadius = 0.9f;

    /// <summary>With this the ball rolls the length of a course when it is pulled back two units.</summary>
    private const float Rolling = 1.6f;

    /// <summary>Beyond it the computer holes each ball, and nobody could do more than draw.</summary>
    private const int HardestLevel = 17;

    private static readonly Color _coral = Color.Hex("#ee6c5d");
    private static readonly Color _lagoon = Color.Hex("#2fa4ad");

    public static readonly Template<MiniGameBase> Template = new("Duels/MiniGolf", static () =>
    {
        // Not the ball's own: it goes with the last course, and the confetti still flies.
        Particles confetti = Effects.Confetti(16);
        (confetti.PlayOnEnable, confetti.Size, confetti.Speed) = (false, (0.35f, 0.6f), (4, 8.5f));
        SceneObject ballObject = Ball(confetti);
        MiniGolfBall ball = ballObject.Get<MiniGolfBall>()!;
        MiniGolfAI computer = new();
        // Only the second turn gets the computer; _ai stays unset in the first. The same
        // MiniGolfAI instance must also be the component of Player 2 below.
        MGolfLoopState_PlayerTurn one = new() { _isFirstPlyer = true, _ball = ball }, two = new() { _ball = ball, _ai = computer };
        MiniGameLoopStateMachine turns = new() { _allStates = [one, two] };
        // Created empty because the LoopBack state needs the machine itself; _allStates is filled
        // once load and countdown exist.
        MiniGameStateMachine steps = new();

        MiniGolfState_LevelLoad load = new()
        {
            _players = [one, two], _ball = ball, _soundBuilt = new SoundChoice("SFX_toy_blocks"),
            _levelColection = [.. GolfCourse.All.Select(static course => new MiniGolfLevelSO { loadPath = course.Path })],
        };
        MiniGolfState_Countdown countdown = new() { _ball = ball };

        // The course comes before the countdown: there is something to look at while balloons are counted.
        steps._allStates =
        [
            new MiniGolfState_Init(), load, countdown, new MiniGolfState_LevelLoop { _loopMachine = turns },
            new MiniGolfState_LoopBack { _ball = ball, _stateMachine = steps, _stateToJump = load, _players = [one, two] }, new MiniGolfState_End(),
        ];

        SceneObject playerOne = new("Player 1") { Components = { one } }, playerTwo = new("Player 2") { Components = { two, computer } };
        return new SceneObject("MiniGolf")
        {
            Components =
            {
                new MiniGame_Golf
                {
                    // These are the same load and countdown that stand in steps, so the game
                    // object and the running machine work on one instance of each.
                    _player1State = playerOne, _player2State = playerTwo, _stateMachine = steps, _miniGolfState_Countdown = countdown, _miniGolfState_LevelLoad = load, _maxAIDifficulty = HardestLevel,
                },
                turns,
            },
            Children = { playerOne, playerTwo, ballObject, new("Confetti") { Components = { confetti } }, DuelSteps.Lead(steps).Owner, DuelSurroundings.Toys() },
        };
    });

    internal static SceneObject Ball(Particles confetti)
    {
        Sprite picture = new("golf-ball-one") { Order = DuelOrder.Things + 3 };
        // The rim is wider and one order lower than the line, so along the same points it shows
        // (0.2 - 0.11) / 2 = 0.045 on each side.
        Line line = Pull(0.11f, 1), rim = Pull(0.2f, 0);
        rim.Tint = Ui.Milk;
        SceneObject aim = new("Aim") { Components = { new Sprite("golf-aim") { Order = DuelOrder.Things + 2 }, new AimLights() } };
        FingerDragNDrop hand = new() { _abortOnClick = true, _dragTime = 1.2f };
        SceneObject handGoal = new("Pull");
        // Without gravity, Drag is what slows the ball on the open lawn. FixedTurn keeps the
        // object and its other children from turning with it; the rolling is left to
        // RollingPicture on the child picture.
        Body body = new() { Gravity = 0, Drag = Rolling, FixedTurn = true };
        return new SceneObject("Ball")
        {
            Components =
            {
                body,
                new CircleCollider { Radius = BallRadius, Bounce = 1, Friction = 0 },
                new CircleCollider { Radius = TouchRadius, IsTrigger = true },
                new InputListener(),
                hand,
                new MiniGolfBall
                {
                    _dragVectorPivot = aim, _rigidbody2D = body, _spriteRenderer = picture, _ball1 = Pictures.Get("golf-ball-one"), _ball2 = Pictures.Get("golf-ball-two"),
                    _distanseToHole = 0.35f, _pfxWin = confetti, _lineRenderer = line, _lineRim = rim, _color1 = _coral, _color2 = _lagoon,
                    _soundAppear = new SoundChoice("SFX_toy_ball"), _soundTouch = new SoundChoice("SFX_piece_pick"),
                    _hand = hand, _handGoal = handGoal,
                },
            },
            Children =
            {
                new("Picture") { Components = { picture, new RollingPicture { _radius = BallRadius } } },
                aim, handGoal, new("Line") { Components = { line } }, new("Rim") { Components = { rim } },
            },
        };
    }

    /// <summary>
    /// In world space the points stay where they are put, although the line hangs under a ball that
    /// moves.
    /// </summary>
    private static Line Pull(float width, int order) => new() { Width = width, Order = DuelOrder.Things + order, InWorldSpace = true };
}
