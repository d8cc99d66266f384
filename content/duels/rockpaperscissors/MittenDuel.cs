/*
 * Puts together the rock, paper, scissors duel: two mirrored arms, a hedge, a row of sign buttons
 * for each player, and the watching family. The template makes both button rows first, because
 * each arm's player takes its buttons when it is made; then come the states, which need both
 * players. The loop state holds the turn state as its jump target, so that rounds can repeat. Arm
 * joins player, animator, hand picture and hit particles for one side.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Characters;
using Leaflock.Game.Mittens;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Rock, paper, scissors: thick mittens come out from behind a hedge.</summary>
internal static class MittenDuel
{
    private const float ArmSize = 1.12f, RestingTurn = 5, HiddenTurn = -60;

    public static readonly Template<MiniGameBase> Template = new("MiniGames/RockPaperScissors", static () =>
    {
        // Both rows keep the same distance from their own edges: the left one ends at 84 + 2 * 136
        // = 356, and the right one starts at 924, which is 356 from the edge at 1280.
        SceneObject[] left = MittenButtons.Build("coral", 84), right = MittenButtons.Build("lagoon", 924);
        SceneObject one = Arm("one", -10.6f, left), two = Arm("two", 10.6f, right);
        MiniGameRPSPlayer first = one.Get<MiniGameRPSPlayer>()!, second = two.Get<MiniGameRPSPlayer>()!;
        SceneObject buttons = new("Buttons") { Components = { PartyScreen.Canvas(1) } };
        foreach (SceneObject button in left.Concat(right))
            buttons.Children.Add(button);

        MiniGameStateMachine course = new();
        MiniGameRPSState_Turn turn = new() { _miniGameRPSPlayer1 = first, _miniGameRPSPlayer2 = second };
        // The loop state holds the machine it belongs to, so the machine is made first and gets
        // its states afterwards. The jump target has to be the same turn object that stands in the
        // machine's list.
        MiniGameRPSState_Loop loop = new() { _miniGameStateMachine = course, _stateToJump = turn, _players = [first, second] };
        course._allStates = [new MiniGameRPSState_Init(), turn, loop, new MiniGameRPSState_EndGame()];

        return new SceneObject("RockPaperScissors")
        {
            Components = { new MiniGame_RockPaperScissors { _player1State = one, _player2State = two, _stateMachine = course } },
            Children =
            {
                DuelPeople.Watching(CharacterType.Papa, "joy-fist", -1.19f, 0.84f, 0.82f),
                DuelPeople.Watching(CharacterType.Mama, "joy-clap", 0.7f, 0.84f, 0.82f),
                DuelPeople.Watching(CharacterType.Welma, "joy-cheer", -2.45f, 0.56f, 0.82f),
                DuelPeople.Watching(CharacterType.Brann, "baby-joy", -0.21f, 0.35f, 0.82f, isMirrored: true),
                one, two,
                Hedge(), DuelSurroundings.Toys(),

                // A window of 4:3 already sees the hedge's foot.
                new("Foot") { Components = { new HighScenery { Beyond = 1.5f } }, Children = { DuelPicture.At("mitten-hedge-foot", 0, -7.8f, 1, DuelOrder.Front + 1) } },
                buttons, DuelSteps.Lead(course).Owner,
            },
        };
    });

    private static SceneObject Hedge() => new("Hedge", 0, -4.6f) { Components = { new Sprite("mitten-hedge") { Order = DuelOrder.Front }, new MirroredSides() } };

    /// <summary>A player with the arm that reaches in from the edge. The second one is the first one's mirror image.</summary>
    private static SceneObject Arm(string side, float x, SceneObject[] buttons)
    {
        Sprite hand = new($"mitten-rock-{side}") { Order = DuelOrder.Things };
        Particles[] hit = Hit();
        SceneObject picture = new("Picture")
        {
            Angle = RestingTurn,
            Components = { hand, new CircleCollider { Offset = new Vector2(4.9f, 0), Radius = 1.7f, IsTrigger = true } },
        };
        // Added after the initializer, since the nudge needs a reference to the picture object
        // itself.
        picture.Components.Add(new TouchNudge { _drawing = picture, _sound = new SoundChoice("SFX_toy_bear") });
        RockPaperScissorsHandAnimator animator = new()
        {
            _startRotation = HiddenTurn, _amatedRotation = 14, _animationTime = 0.5f,
            _startPositionX = 0, _moveBackX = -0.6f, _drawHitPosition = 3.2f, _moveForvardX = 5, _hitSize = 1.1f, _pfxHit = hit,
        };
        MiniGameRPSPlayer player = new()
        {
            _firsPlayer = x < 0, _buttons = [.. buttons.Select(static button => button.Get<Button_RockPaperScissors>()!)], _animator = animator, _hendSpriteRenderer = hand,
            _rock = Mitten("rock"), _paper = Mitten("paper"), _scissors = Mitten("scissors"),
        };
        // A negative x scale mirrors all that hangs below, so offsets and angles are written once,
        // for the left arm. With the mitten turned to 0, the hit effect lies at -10.6 + 5.6 * 1.12
        // = -4.33 on the left and at 10.6 - 6.27 = 4.33 on the right.
        return new SceneObject($"Arm {side}", x, -0.7f)
        {
            LocalScale = new Vector3(x < 0 ? ArmSize : -ArmSize, ArmSize, 1),
            Components = { player },
            Children =
            {
                new($"Mitten {side}")
                {
                    // Keep this equal to the animator's _startRotation, so that the arm already
                    // stands in its starting pose before an animation runs.
                    Angle = HiddenTurn,
                    Components = { animator },
                    Children =
                    {
                        picture,
                        new("Hit", 5.6f, 0.4f) { Components = { hit[0], hit[1] } },
                    },
                },
            },
        };

        Picture Mitten(string shape) => Pictures.Get($"mitten-{shape}-{side}")!;
    }

    /// <summary>
    /// Makes a new pair for each arm, the ring first and the stars second. Arm places them in the
    /// scene by index and also gives them to the animator as _pfxHit. Neither plays on enable, so
    /// they wait to be started.
    /// </summary>
    private static Particles[] Hit() =>
    [
        new()
        {
            Order = DuelOrder.Front + 4, Pictures = Effects.Drawings("ring"), Burst = 1, Life = (0.4f, 0.4f), Speed = (0, 0), Size = (3, 3), PlayOnEnable = false,
            SizeOverLife = Curve.Linear(0, 0.2f, 1, 1), ColorOverLife = Effects.FadeOut(Color.White),
        },
        new()
        {
            Order = DuelOrder.Front + 5, Pictures = Effects.Drawings("star"), Burst = 12, Life = (0.5f, 0.9f), Speed = (4, 8), Size = (0.5f, 0.95f), PlayOnEnable = false,
            From = new Vector2(0.4f, 0.4f), Turn = (-25, 25), Spin = (-90, 90), Drag = 3, SizeOverLife = Effects.Pop(), ColorOverLife = Effects.FadeOut(Color.White),
        },
    ];
}
