/*
 * Builds the memory duel: a grid of twelve places, a card template, and the state machine that
 * leads through dealing, turns and the end. One MemoryCardService is shared by the steps, both
 * turns, the computer and the game component, so they see the same cards. The two turns differ
 * only in their pile and in the _firstPlayer flag. Places and steps are made as sequences and hung
 * under the game last.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.MemoryCards;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Six hidden pairs on a picnic blanket, and a basket for each player.</summary>
internal static class MemoryDuel
{
    /// <summary>
    /// Size enlarges drawing and touch box alike, to 1.96 * 1.12 = 2.2 by 2.4 * 1.12 = 2.69. Column
    /// and Row must stay above these, and now leave gaps of about 0.3 and 0.26 between cards.
    /// </summary>
    private const float Size = 1.12f, Column = 2.5f, Row = 2.95f;

    /// <summary>Small children need longer than a glance.</summary>
    private const float TimeToRemember = 0.9f;

    /// <summary>Among seven remembered cards there is always a pair.</summary>
    private const int HardestLevel = 7;

    public static readonly Template<MemoryCard> Card = new("MiniGames/Memory/Card", static () =>
    {
        // A card that lies face up is seen from behind, and so is its picture.
        Sprite body = new("card-back"), face = new() { Order = 1, FlipX = true, Enabled = false };
        // Sorts the card as a whole, so that body and face keep their order to each other when
        // cards overlap.
        SortingGroup sorting = new() { Order = DuelOrder.Things };
        // The scale sits on this child and not on the card, which is why the collider below has to
        // multiply by Size itself.
        SceneObject drawing = new("Drawing") { LocalScale = new Vector3(Size), Children = { new("Body") { Components = { body } }, new("Face") { Components = { face } } } };
        return new SceneObject("Card")
        {
            Components =
            {
                sorting, new BoxCollider { Size = new Vector2(1.96f, 2.4f) * Size }, new InputListener(), new TouchNudge { _drawing = drawing, _sound = new SoundChoice("SFX_page") },
                new MemoryCard
                {
                    _mainSpriteRenderer = body, _cardSpriteRenderer = face, _cardBack = Pictures.Get("card-back"), _cardFront = Pictures.Get("card-front"), _sorting = sorting,
                },
            },
            Children = { drawing },
        };
    });

    public static readonly Template<MiniGameBase> Template = new("MiniGames/Memory", static () =>
    {
        // i % 4 is the column and i / 4, a whole-number division, the row. For i = 6 that is
        // column 2, row 1: x = (2 - 1.5) * 2.5 = 1.25 and y = 1.75 - 2.95 = -1.2, the height of
        // the blanket's middle.
        SceneObject[] places = [.. Enumerable.Range(0, 12).Select(static i => new SceneObject($"Place {i}", (i % 4 - 1.5f) * Column, 1.75f - i / 4 * Row))];
        SceneObject pile1 = new("Pile 1", -8.2f, 1.3f), pile2 = new("Pile 2", 8.2f, 1.3f), stars = new("Stars") { Components = { Stars() } };
        // Six pictures for twelve places give two cards of each; a change to one number needs the
        // other changed too.
        MemoryCardService service = new()
        {
            _memoryCardPefab = Card, _cardSpawnPositions = places, _playerPosition1 = pile1, _playerPosition2 = pile2, _pfxCardCollected = stars.Get<Particles>()!,
            _cardSprites = [.. new[] { "duck", "sun", "apple", "bear", "boat", "moon" }.Select(static name => Pictures.Get("card-" + name)!)],
            _dealSound = new SoundData { Name = "SFX_pass_card_whoosh" },
        };
        MiniGameMemoryAI computer = new() { _cardService = service };
        MiniGameStateMemory_PlayerTurn first = Turn(service, computer, pile1), second = Turn(service, computer, pile2);
        first._firstPlayer = true;
        // The machine has to exist before its states, since the Loop state holds both the machine
        // and the turn to jump back to.
        MiniGameStateMachine machine = new();
        machine._allStates =
        [
            new MiniGameStateMemory_Init { _memoryCardService = service }, first, second,
            new MiniGameStateMemory_Loop { _miniGameStateMachine = machine, _stateToJump = first, _memoryCardService = service },
            new MiniGameStateMemory_EndGame { _timeToLand = 0.6f },
        ];
        // Runs after the states are listed and before the game is built: this method puts the
        // turns on no object itself, yet reads first.Owner and second.Owner below.
        SceneObject[] steps = DuelSteps.Apart(machine);

        SceneObject game = new("Memory")
        {
            Components =
            {
                machine, computer,
                new MiniGame_Memory
                {
                    _player1State = first.Owner, _player2State = second.Owner, _stateMachine = machine,
                    _memoryCardService = service, _memoryAI = computer, _maxAIDifficulty = HardestLevel,
                },
            },
            Children =
            {
                DuelPicture.At("picnic-blanket", 0, -1.2f, 1, DuelOrder.Board), new("Cards") { Components = { service } }, pile1, pile2, stars, DuelSurroundings.Toys(),
                DuelPicture.Basket("basket-one", -8.2f, 1.1f, 0.72f), DuelPicture.Basket("basket-two", 8.2f, 1.1f, 0.72f),
            },
        };
        foreach (SceneObject more in places.Concat(steps))
            game.Children.Add(more);
        return game;
    });

    /// <summary>
    /// Leaves _firstPlayer alone; the caller sets it on the first turn only.
    /// </summary>
    private static MiniGameStateMemory_PlayerTurn Turn(MemoryCardService service, MiniGameMemoryAI computer, SceneObject pile) =>
        new() { _memoryCardService = service, _miniGameMemoryAI = computer, _cardCollectedPosition = pile, _timeToRemember = TimeToRemember };

    /// <summary>
    /// Does not play by itself when enabled, but is handed to the service as _pfxCardCollected.
    /// With both ends of Life at 0.4 the eight stars vanish together.
    /// </summary>
    private static Particles Stars() => new()
    {
        Order = DuelOrder.Front + 1, Pictures = Effects.Drawings("star"), Burst = 8, PlayOnEnable = false, Life = (0.4f, 0.4f), Speed = (4.5f, 6), Size = (0.5f, 0.75f),
        Turn = (-25, 25), From = new Vector2(0.9f, 1.1f), SizeOverLife = Effects.Pop(), ColorOverLife = Effects.FadeOut(Color.White),
    };
}
