/*
 * Builds the ping-pong duel as a template: ball, two mirrored bats with their drag zones, a
 * computer player, onlookers and the steps of the game. Build wires them by hand, and the order
 * counts: the ball comes first because bats, computer and steps all hold it, and the computer must
 * sit on the second bat before Steps looks for it there. Components are made before their objects,
 * and Build places them through their Owner. The state machine leads from the preparation through
 * countdown and serve to the rally.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.PingPong;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Ping-pong on the kitchen table, which stands in the garden today, over a row of books.</summary>
internal static class PingPongGame
{
    /// <summary>
    /// Home and Serve are distances from the middle, used with either sign: bats start at -10 and
    /// 10, the serve is at -3.5 and 3.5.
    /// </summary>
    private const float TableY = 0.2f, Home = 10, Serve = 3.5f;

    public static readonly Template<MiniGameBase> Template = new("Duels/PingPong", Build);

    private static SceneObject Build()
    {
        // One ball for all: a second call would give somebody a ball that is not in play.
        PingPongBall ball = Ball();
        PingPongPlayer one = Bat("one", -1, ball), two = Bat("two", 1, ball);
        PingPongDragZone left = DuelCourt.Zone("Zone 1", -1, one), right = DuelCourt.Zone("Zone 2", 1, two);
        // Only the second bat gets a computer player. It works through the right drag zone, and
        // its target x is the place where that bat starts.
        two.Owner.Add(new PingPongAI
        {
            _ball = ball, _pingPongDragZone = right, _moveSpeed = 1.2f, _offSetPosition = default, _positionToHit = new Vector3(Serve, 0, 0), _targetXPosition = Home,
        });
        MiniGameStateMachine steps = Steps(ball, one, two, left, right);

        return new SceneObject("PingPong")
        {
            Components = { new MiniGame_PingPong { _player1State = one.Owner, _player2State = two.Owner, _stateMachine = steps, _ball = ball } },
            Children =
            {
                DuelPeople.Watching(CharacterType.Welma, "joy-cheer", -6.6f, 3.05f, 0.74f), DuelPeople.Watching(CharacterType.Papa, "joy-clap", -5.05f, 3.1f, 0.74f),
                DuelPeople.Watching(CharacterType.Mama, "joy-clap", 5, 3.1f, 0.74f, isMirrored: true),
                Table("tennis-table", 0), Table("tennis-net", 1),
                DuelPeople.Watching(CharacterType.Tavi, "joy-cheer", -9.5f, -6, 0.92f, isForFirst: true),
                DuelPeople.Watching(CharacterType.Oskolan, "joy-fist", 9.5f, -6, 1, isMirrored: true, isForFirst: false),
                left.Owner, right.Owner, DuelSurroundings.Toys(answers: false), ball.Owner, one.Owner, two.Owner, steps.Owner,
            },
        };
    }

    /// <summary>
    /// Table and net share one spot; the net's order is one higher, so it is drawn over the table.
    /// </summary>
    private static SceneObject Table(string picture, int order) => new(picture, 0, TableY) { Components = { new Sprite(picture) { Order = DuelOrder.Board + order } } };

    private static PingPongBall Ball()
    {
        // The ball holds the outer object, the picture lies a little to the lower right inside it.
        // So the offset remains when the outer object is moved.
        SceneObject shadow = new("Shadow") { Children = { new("Picture", 0.08f, -0.16f) { LocalScale = new Vector3(0.5f), Components = { new Sprite("ui/shadow") { Order = DuelOrder.Things } } } } };
        SceneObject hit = DuelEffects.Carry("Dust", DuelEffects.Dust(3)), lost = DuelEffects.Carry("Puff", DuelEffects.Puff()), trail = DuelEffects.Carry("Trail", DuelEffects.Trail(0.8f));
        // Layers from below: shadow at Things, trail 1 above it, ball 2, bats 3.
        trail.Get<Particles>()!.Order = DuelOrder.Things + 1;
        // The limit of 12 lies 2 beyond the bats' starting line at 10, so a missed ball has some
        // way to go behind a bat.
        PingPongBall ball = new()
        {
            _maxX = 12, _maxY = 6.6f, _ballMoveCurve = Curve.Resting((0, 0), (0.55f, 1), (1, 0.4f)), _shadowTransform = shadow,
            _pfxHit = hit.Get<Particles>()!, _pfxAout = lost.Get<Particles>()!, _trail = trail.Get<Particles>()!,
        };
        // The object need not be kept: adding the ball as a component makes it the ball's Owner,
        // through which Build reaches it.
        _ = new SceneObject("Ball", Serve)
        {
            Components = { ball },
            Children = { shadow, trail, new("Picture") { LocalScale = new Vector3(1.12f), Components = { new Sprite("tennis-ball") { Order = DuelOrder.Things + 2 }, new HoppingBall() } }, hit, lost },
        };
        return ball;
    }

    /// <param name="side">-1 on the left, 1 on the right.</param>
    private static PingPongPlayer Bat(string name, int side, PingPongBall ball)
    {
        SceneObject stars = DuelEffects.Carry("Stars", DuelEffects.Stars(8)), ring = DuelEffects.Carry("Ring", DuelEffects.Ring(2.6f));
        // The side turns all signs at once. For the left bat, side -1, the start is -10 and the
        // speeds are 10, 3 and 10; for the right bat they are 10, -10, -3 and -10. So each bat's
        // speeds point to the other half.
        PingPongPlayer player = new()
        {
            _ball = ball, _firstPlyer = side < 0, _startPosition = new Vector3(Home * side, 0, 0), _speedToGetBonus = 14, _ballHitSpeed = -10 * side,
            _deltaSpeed = -3 * side, _minimalXSpeedToGetBonus = -10 * side, _pfxHardKick = [stars.Get<Particles>()!, ring.Get<Particles>()!],
        };
        _ = new SceneObject("Bat " + name, Home * side)
        {
            Components = { player },
            Children = { new("Picture") { Components = { new Sprite("tennis-bat-" + name) { Order = DuelOrder.Things + 3 }, new BatTilt() } }, stars, ring },
        };
        return player;
    }

    /// <summary>
    /// Call it only after the second bat has its PingPongAI: it is fetched from there without a
    /// check.
    /// </summary>
    private static MiniGameStateMachine Steps(PingPongBall ball, PingPongPlayer one, PingPongPlayer two, PingPongDragZone left, PingPongDragZone right)
    {
        // Two plain marks rather than numbers, since the countdown and the wait for the first kick
        // must use the same places.
        SceneObject serveOne = new("Serve 1", -Serve), serveTwo = new("Serve 2", Serve);
        MiniGameStateMachine machine = new();
        // Kept in a variable because it stands in the list and is also where the rally jumps. That
        // jump lands behind Init, so the players are not set up again for each ball.
        PingPongState_Countdown countdown = new() { _pingPongDragZone1 = left, _pingPongDragZone2 = right, _ball = ball, _positionToHit1 = serveOne, _positionToHit2 = serveTwo };
        machine._allStates =
        [
            new PingPongState_Init { _pingPongPlayer1 = one, _pingPongPlayer2 = two }, countdown,
            new PingPongState_WaitRacketKick { _pingPongPlayer1 = one, _pingPongPlayer2 = two, _ball = ball, _positionToHit1 = serveOne, _positionToHit2 = serveTwo },
            new PingPongState_Loop
            {
                _stateMachine = machine, _stateToJump = countdown, _ball = ball,
                _player1 = one, _player2 = two, _ai = two.Owner.Get<PingPongAI>()!, _countToEnd = DuelCourt.Points,
            },
            new PingPongState_EndGame(),
        ];
        // Build takes the Owner of what comes back, so the machine must lie on an object by then.
        return DuelSteps.Lead(machine, serveOne, serveTwo);
    }
}
