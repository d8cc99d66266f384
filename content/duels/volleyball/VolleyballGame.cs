/*
 * Builds the volleyball duel: a ball, two players with their drag zones, the states of the game
 * and the beach around them. Build makes the ball first, because the players hold it, then the
 * zones, which hold the players, and last the states, which tie all of these together. The ball
 * and player helpers return the component, and Build reaches the scene object through Owner. Only
 * the second player gets a VolleyballAI.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Volleyball;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Volleyball on the beach of the lake.</summary>
internal static class VolleyballGame
{
    private const float Feet = -1.1f;

    public static readonly Template<MiniGameBase> Template = new("Duels/Volleyball", Build);

    private static SceneObject Build()
    {
        VolleyballBall ball = Ball();
        VolleyballPlayer one = Player(CharacterType.Tavi, -1, 1.08f, ball), two = Player(CharacterType.Oskolan, 1, 1.18f, ball);
        PingPongDragZone left = DuelCourt.Zone("Zone 1", -1, one), right = DuelCourt.Zone("Zone 2", 1, two);
        // Works because Player has already put the component on a scene object; without that there
        // would be no Owner to add to.
        two.Owner.Add(new VolleyballAI { _ball = ball, _baseSpeed = 0.7f, _deltaSpeed = 3.8f });
        MiniGameStateMachine steps = Steps(ball, one, two, left, right);
        // The sprite has no picture and only gives the view a size. Its height of 14.2 is twice
        // the _ortoSize of 7.1, so change both together; 22.7 wide makes it about 16:10.
        SceneObject view = new("View", 0, 0.75f) { Components = { new Sprite { Size = new Vector2(22.7f, 14.2f) }, new CamParam { _ortoSize = 7.1f } } };

        return new SceneObject("Volleyball")
        {
            Components =
            {
                new MiniGame_Volleyball { _player1State = one.Owner, _player2State = two.Owner, _stateMachine = steps, customCamParam = view.Get<CamParam>() },
            },
            Children =
            {
                view, Sand(), DuelPicture.Ground("beach", 10), DuelSurroundings.High("Beach", DuelPicture.Below("beach", 10)),
                DuelSurroundings.Gulls(), Scenery("beach-court", "Ground", 11), Scenery("beach-net", SortingLayers.Default, DuelOrder.Board),
                Reeds(),
                DuelPeople.Watching(CharacterType.Welma, "joy-cheer", -8.9f, 2.6f, 0.8f, clothes: "Pool"),
                DuelPeople.Watching(CharacterType.Papa, "joy-clap", 9, 2.5f, 0.8f, isMirrored: true, clothes: "Pool"),
                left.Owner, right.Owner, one.Owner, two.Owner, ball.Owner, steps.Owner,
            },
        };
    }

    /// <summary>Only heard: fingers feel nothing of it.</summary>
    private static SceneObject Sand()
    {
        // The box is switched off but still handed to FloorKind as its area. At 40 by 40 it is
        // larger than the whole view of 22.7 by 14.2, so switched on it would lie under everything
        // a finger can reach.
        BoxCollider area = new() { Size = new Vector2(40), Enabled = false };
        return new SceneObject("Sand") { Components = { area, new FloorKind { _kind = "sand", _area = area } } };
    }

    private static SceneObject Scenery(string picture, string layer, int order) =>
        new(picture) { Components = { new Sprite(picture) { SortingLayer = layer, Order = order } } };

    private static SceneObject Reeds()
    {
        SceneObject reeds = Scenery("beach-front", SortingLayers.Default, DuelOrder.Front);
        reeds.Components.Add(new MirroredSides());
        return reeds;
    }

    private static VolleyballBall Ball()
    {
        SceneObject shadow = new("Shadow")
        {
            Children = { new("Picture", 0, -0.6f) { LocalScale = new Vector3(0.8f), Components = { new Sprite("ui/shadow") { Order = DuelOrder.Things } } } },
        };
        SceneObject picture = new("Picture") { LocalScale = new Vector3(1.15f), Components = { new Sprite("beach-ball") { Order = DuelOrder.Things + 3 }, new HoppingBall() } };
        SceneObject hit = DuelEffects.Carry("Stars", DuelEffects.Stars(4)), lost = DuelEffects.Carry("Dust", DuelEffects.Dust(8));
        // Shadow and picture are separate children, so that the ball can move one without the
        // other. The move curve climbs to 1 halfway and ends at 0.5, not back at 0.
        VolleyballBall ball = new()
        {
            _ballMoveCurve = Curve.Resting((0, 0), (0.5f, 1), (1, 0.5f)), _deltaMoveShadow = 1.2f, _positionToHit = new Vector3(-3, 0, 0), _picture = picture,
            _shadowTransform = shadow, _pfxHit = hit.Get<Particles>()!, _pfxHitAout = lost.Get<Particles>()!,
        };
        // The result is dropped on purpose: making the object attaches the ball to it, and Build
        // later finds it through ball.Owner.
        _ = new SceneObject("Ball", 3) { Components = { ball }, Children = { shadow, picture, hit, lost } };
        return ball;
    }

    /// <param name="side">-1 on the left, 1 on the right.</param>
    private static VolleyballPlayer Player(CharacterType who, int side, float size, VolleyballBall ball)
    {
        SceneObject figure = DuelPeople.Person(who, 0, Feet, size, isMirrored: side > 0, clothes: "Pool", order: DuelOrder.Things + 1);
        figure.Add(new CourtRunner());
        // Multiplying by side turns one set of numbers into both players. The left one, -1, starts
        // at x = -5.5 and hits with speed 10, to the right; the right one, 1, starts at 5.5 and
        // hits with -10.
        VolleyballPlayer player = new()
        {
            _ball = ball, _hitRadius = 1.3f, _firstPlyer = side < 0, _startPosition = new Vector3(5.5f * side, -0.5f, 0), _ballHitSpeed = -10 * side, _dragPositionOffSet = new Vector3(0, 1, 0),
        };
        // The place repeats _startPosition above; change both together, or the player would first
        // stand somewhere other than its start.
        _ = new SceneObject("Player " + who, 5.5f * side, -0.5f) { Components = { player }, Children = { figure } };
        return player;
    }

    private static MiniGameStateMachine Steps(VolleyballBall ball, VolleyballPlayer one, VolleyballPlayer two, PingPongDragZone left, PingPongDragZone right)
    {
        // Made before its states because the loop state holds it. That state jumps back to the
        // countdown, so the init state is not repeated for each rally, and it gets the number of
        // points that ends the game from DuelCourt.
        MiniGameStateMachine machine = new();
        VolleyballState_Countdown countdown = new() { _pingPongDragZone1 = left, _pingPongDragZone2 = right, _ball = ball, _player1 = one, _player2 = two };
        machine._allStates =
        [
            new VolleyballState_Init { _player1 = one, _player2 = two, _pingPongDragZone2 = right }, countdown,
            new VolleyballState_WaitRacketKick { _player1 = one, _player2 = two, _ball = ball },
            new VolleyballState_Loop { _stateMachine = machine, _stateToJump = countdown, _ball = ball, _player1 = one, _player2 = two, _countToEnd = DuelCourt.Points }, new VolleyballState_End(),
        ];
        return DuelSteps.Lead(machine);
    }
}
