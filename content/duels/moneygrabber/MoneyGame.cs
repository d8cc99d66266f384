/*
 * Builds the duel in which both sides pull money from the middle into their baskets. One spawner
 * is shared by the players' fingers, the computer, the pull hint and the Loop state, so they work
 * on the same pieces. Player makes both baskets from a sign, and Fence closes the lawn with walls
 * and slanting corners. The factory first makes the parts that others refer to, then the state
 * machine with Init, Loop and End, and finally the tree that holds them.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.MoneyGrabber;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The piggy bank between two baskets, and a lawn that no money leaves.</summary>
internal static class MoneyGame
{
    /// <summary>
    /// Fewer than the 8 + 3 = 11 places, so at this limit some places are still free.
    /// </summary>
    private const int MostPieces = 8;

    /// <summary>Beyond it the computer is faster than the piggy bank, and nobody else gets anything.</summary>
    private const int HardestLevel = 16;

    private const float BasketSize = 1.15f;

    /// <summary>
    /// The right basket; Player multiplies x by -1 for the left one, at -8.9.
    /// </summary>
    private static readonly Vector2 _basket = new(8.9f, -1.2f);
    private static readonly Vector2 _zone = new(3, 3.6f);
    /// <summary>
    /// The lawn measures 21.2 by 9.7 with its middle at (0, -1.45); the fence is worked out from
    /// it.
    /// </summary>
    private static readonly Rect _lawn = Rect.Between(new Vector2(-10.6f, -6.3f), new Vector2(10.6f, 3.4f));

    private static readonly (float X, float Y)[] _coins = [(-3.6f, 1.5f), (3.7f, 1.3f), (-5.7f, -0.9f), (5.6f, -1), (-2.9f, -1.5f), (1.7f, -1.4f), (-4.6f, -3.4f), (0.6f, -4.3f)];
    private static readonly (float X, float Y)[] _notes = [(-1.2f, -2.8f), (4.3f, -3.4f), (-2.2f, -4.6f)];

    public static readonly Template<MiniGameBase> Template = new("Duels/MoneyGrabber", static () =>
    {
        List<SceneObject> coins = Points(_coins), notes = Points(_notes);
        SceneObject piggy = PiggyBank();
        MoneyGrabberSpawner spawner = new()
        {
            _spawnPoints_coin = coins, _spawnPoints_baks = notes, _maxMoneyCount = MostPieces, _moneyToSpawn_coin = [MoneyPieces.Coin, MoneyPieces.BigCoin],
            _moneyToSpawn_baks = MoneyPieces.Note, _piggyBank = piggy, _spawnSound = new SoundData { Name = "SFX_pop_3", Volume = 0.5f },
        };
        // Gets the arm as a template, since arms for fingers are made during play, while the
        // computer's single arm is built below.
        MoneyGrabberDragControll fingers = new() { _followerPrefab = MoneyPieces.Arm, _spawner = spawner, _grabSound = new SoundData { Name = "SFX_piece_pick" } };

        SceneObject arm = MoneyPieces.BuildArm("Computer's arm", "right");
        // The arm waits inactive in the tree; its follower can already be fetched for the
        // computer.
        arm.Active = false;
        MoneyGrabberAI computer = new() { _moneyDragFollower = arm.Get<MoneyDragFollower>()!, _spawner = spawner, _timeToTry = 1.9f };
        // The sign places each player and also decides _isFirsPlayer: -1 is the first player, on
        // the left. The computer goes to the second only.
        SceneObject playerOne = Player("Player 1", "basket-one", -1, null), playerTwo = Player("Player 2", "basket-two", 1, computer);
        MoneyGrabberPlayer one = playerOne.Get<MoneyGrabberPlayer>()!, two = playerTwo.Get<MoneyGrabberPlayer>()!;

        // Added here because Player does not know the spawner; just the first player gets the
        // hint.
        playerOne.Components.Add(new PullHint { _player = one, _spawner = spawner });

        MiniGameStateMachine steps = new()
        {
            _allStates =
            [
                new MoneyGrabberState_Init { _player1 = one, _player2 = two },
                new MoneyGrabberState_Loop { _player1 = one, _player2 = two, _spawner = spawner, _moneyGrabberDragControll = fingers }, new MoneyGrabberState_End(),
            ],
        };
        SceneObject game = new("MoneyGrabber")
        {
            Components =
            {
                new MiniGame_MoneyGrabber
                {
                    _player1State = playerOne, _player2State = playerTwo, _stateMachine = steps, _moneyGrabberDragControll = fingers,
                    _spawner = spawner, _grabberAI = computer, _maxAIDifficulty = HardestLevel,
                },
            },
            Children =
            {
                piggy, playerOne, playerTwo, new("Computer") { Components = { computer } }, arm, new("Money") { Components = { spawner } },
                new("Fingers") { Components = { new InputListener(), fingers } }, Fence(), DuelSurroundings.Toys(), DuelSteps.Lead(steps).Owner,
                Boy(CharacterType.Tavi, -9.5f, 0.92f), Boy(CharacterType.Oskolan, 9.5f, 1),
            },
        };
        // The points must hang in the game's tree like the piggy bank, so that their coordinates
        // count from the same origin.
        foreach (SceneObject point in coins.Concat(notes))
            game.Children.Add(point);
        return game;
    });

    /// <summary>Rattles under a finger.</summary>
    private static SceneObject PiggyBank()
    {
        // The picture is a child of its own, so the nudge moves it and leaves the collider in
        // place. That collider is a trigger: it feels touches without pushing away the money that
        // comes out.
        SceneObject drawing = new("Picture") { Components = { new Sprite("piggy-bank") { Order = DuelOrder.Board } } };
        return new SceneObject("Piggy bank", 0, 1.2f)
        {
            Components = { new CircleCollider { Radius = 1.9f, IsTrigger = true }, new TouchNudge { _drawing = drawing, _sound = new SoundChoice("SFX_toy_rattle") } },
            Children = { drawing },
        };
    }

    private static List<SceneObject> Points((float X, float Y)[] places) => [.. places.Select(static place => new SceneObject("Place", place.X, place.Y))];

    private static SceneObject Player(string name, string drawing, int side, MoneyGrabberAI? computer)
    {
        SceneObject basket = DuelPicture.Basket(drawing, 0, 0, BasketSize);
        // The trigger zone reaches 1.5 to each side and 1.8 up and down. For the right basket that
        // is x from 7.4 to 10.4 and y from -3 to 0.6.
        return new SceneObject(name, _basket.X * side, _basket.Y)
        {
            Components =
            {
                new BoxCollider { Size = _zone, IsTrigger = true }, new MoneyGrabberPlayer { _isFirsPlayer = side < 0, _moneyGrabberAI = computer, _basket = basket },
            },
            Children = { basket },
        };
    }

    /// <summary>Stands before his basket.</summary>
    private static SceneObject Boy(CharacterType who, float x, float size)
    {
        // The sign of x carries the side: a boy on the right is mirrored and watches for the
        // second player.
        SceneObject boy = DuelPeople.Watching(who, "joy-cheer", x, -5.95f, size, isMirrored: x > 0, isForFirst: x < 0);
        boy.Get<Figure>()!.Order = DuelOrder.Front + 1;
        return boy;
    }

    /// <summary>Its slanting corners lead into the baskets whatever is pulled to the side too high or too low.</summary>
    private static SceneObject Fence()
    {
        const float Thickness = 2;
        // The level walls are longer than the lawn by a thickness at both ends, 21.2 + 4 = 25.2,
        // so they close the corners that the upright walls leave open.
        Vector2 across = new(_lawn.Width + 2 * Thickness, Thickness), up = new(Thickness, _lawn.Height);
        // The distance from the lawn's middle to the middle of a wall. Upwards it is (9.7 + 2) / 2
        // = 5.85, so the top wall is centred at 4.4 and its inner face lies exactly on the lawn's
        // edge at 3.4.
        Vector2 half = (_lawn.Size + new Vector2(Thickness)) / 2;
        SceneObject fence = new("Fence")
        {
            Components =
            {
                new BoxCollider { Size = across, Offset = _lawn.Center + new Vector2(0, half.Y) }, new BoxCollider { Size = across, Offset = _lawn.Center - new Vector2(0, half.Y) },
                new BoxCollider { Size = up, Offset = _lawn.Center + new Vector2(half.X, 0) }, new BoxCollider { Size = up, Offset = _lawn.Center - new Vector2(half.X, 0) },
            },
        };
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            // On the right this slant runs from (7.4, 3.4) down to (10.6, 1), just above the
            // basket's zone; the lower one rises from (6.2, -6.3) to (10.6, -2.6).
            fence.Components.Add(Corner(side, _lawn.Max.Y, 7.4f, 1));
            fence.Components.Add(Corner(side, _lawn.Min.Y, 6.2f, -2.6f));
        }

        // Has to come after the corners are added, or they would keep their friction and pieces
        // could stick on the slants. The cast demands that the fence holds nothing but colliders.
        foreach (Component wall in fence.Components)
            ((Collider)wall).Friction = 0;
        return fence;
    }

    /// <summary>
    /// A triangle that fills the lawn's corner: along the edge from `from` to the side, then along
    /// the side to the height `to`. The third line, back to the start, is the slant.
    /// </summary>
    private static PolygonCollider Corner(int side, float edge, float from, float to) =>
        new() { Outline = [new(from * side, edge), new(_lawn.Max.X * side, edge), new(_lawn.Max.X * side, to)] };
}
