/*
 * Puts the arrow duel together: a wheel, one spawner for both sides, two halves of the screen that
 * take touches, and four steps from preparation to end. The parts know each other by reference, so
 * the order of building counts: first the wheel's circle, then the spawner that holds it, then the
 * sides that read both, and last the players, who are written back into the spawner. Each half
 * carries a player and a computer that can throw for it.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.ArrowWheel;
using Leaflock.Game.Characters;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Arrows with suction cups and a turning wheel between the two who throw them.</summary>
internal static class ArrowDuel
{
    public static readonly Template<MiniGameBase> Template = new("MiniGames/ArrowThrower", static () =>
    {
        SceneObject wheel = TargetWheel.Build();
        ArrowCircle circle = wheel.Get<ArrowCircle>()!;
        // The circle has to be set before Side is called, which takes it from the spawner for the
        // computer.
        ArrowSpawner spawner = new()
        {
            arrowPrefab = FlyingArrow.Template, _arrowCircle = circle, _soundLaunch = new SoundChoice("SFX_balloon_throw"), _soundWait = new SoundChoice("SFX_rope"),
        };
        SceneObject one = Side(true, spawner), two = Side(false, spawner);
        // Each assignment fills a field of the spawner and a place in the array at once, so the
        // spawner and the steps work with the same two players, player 1 first.
        ArrowThrowerPlayer[] players = [spawner._player1 = one.Get<ArrowThrowerPlayer>()!, spawner._player2 = two.Get<ArrowThrowerPlayer>()!];

        MiniGameStateMachine course = new()
        {
            _allStates =
            [
                new ArrowThrowerState_Init { players = players }, new ArrowThrowerState_Countdown { _arrowCircle = circle, _spawner = spawner },
                new ArrowThrowerState_Loop { _circle = circle, players = players }, new ArrowThrowerState_End(),
            ],
        };

        // Lead puts the machine on a new object with the steps below it, and Owner is that object;
        // without it the steps would not be part of the scene. The toys don't answer touches,
        // since both halves of the screen belong to throwing.
        return new SceneObject("ArrowThrower")
        {
            Components = { new MiniGame_ArrowThrower { _player1State = one, _player2State = two, _stateMachine = course, _spawner = spawner, _arrowCircle = circle } },
            Children =
            {
                DuelPeople.Watching(CharacterType.Tavi, "joy-fist", -9.1f, -4.2f, 1, isForFirst: true),
                DuelPeople.Watching(CharacterType.Oskolan, "joy-fist", 9.1f, -4.2f, 1.08f, isMirrored: true, isForFirst: false),
                Basket("basket-one", -6.2f), Basket("basket-two", 6.2f),
                one, two, wheel, DuelSurroundings.Toys(answers: false), new("Arrows") { Components = { spawner } }, DuelSteps.Lead(course).Owner,
            },
        };
    });

    /// <summary>
    /// The arrow and the wheel's bonuses are resources of their own and have to be listed beside
    /// the duel that uses them.
    /// </summary>
    public static Resource[] All => [Template, FlyingArrow.Template, .. TargetWheel.All];

    /// <summary>Half of the screen, whatever its shape.</summary>
    private static SceneObject Side(bool isFirst, ArrowSpawner spawner)
    {
        // Player and computer refer to each other, so one of the two links can be set only after
        // both exist.
        ArrowThrowerAI computer = new() { _timeToHit = 0.2f, _deltaTime = 0.2f, _deltaAITime = 1.3f, _spawner = spawner, _circle = spawner._arrowCircle };
        ArrowThrowerPlayer player = new() { isFirst = isFirst, _ai = computer };
        computer._player = player;
        // With centers at -10 and 10 and a width of 20, the halves reach from -20 to 0 and from 0
        // to 20: they meet in the middle without gap or overlap.
        return new SceneObject(isFirst ? "Left half" : "Right half", isFirst ? -10 : 10)
        {
            Components = { new BoxCollider { Size = new Vector2(20, 80), IsTrigger = true }, new InputListener(), player, computer },
        };
    }

    private static SceneObject Basket(string picture, float x)
    {
        SceneObject basket = new(picture, x, -3.6f) { LocalScale = new Vector3(0.72f), Components = { new Sprite(picture) { Order = DuelOrder.Board } } };
        // The arrows fan out: x is -0.55, 0 and 0.55, the angle -78, -90 and -102. Their order of
        // 21 lies between the basket's 20 and its front's 22, so they seem to stick inside.
        for (int i = 0; i < 3; i++)
        {
            basket.Children.Add(new SceneObject("Spare arrow", (i - 1) * 0.55f, -1.1f)
            {
                LocalScale = new Vector3(0.86f), Angle = -78 - i * 12, Components = { new Sprite("cup-arrow") { Order = DuelOrder.Board + 1 } },
            });
        }

        basket.Children.Add(new SceneObject("Front") { Components = { new Sprite(picture + "-front") { Order = DuelOrder.Board + 2 } } });
        return basket;
    }
}
