/*
 * Sets up the puzzle scene: the table, two boys looking on, the map with its slots, the scroll,
 * the cover panels and the loose pieces. TreasureSheet supplies the slots, and Part makes one
 * draggable piece for each, with the same index. The finished objects and their components then go
 * to a single PuzzleGameCore, which runs the game; this code only builds and connects. What
 * PuzzleGameCore refers to also has to be added to the scene.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.DressingUp;
using Leaflock.Game.MapPuzzle;
using Leaflock.Game.ToolIC;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>On a table in the ship, in the evening, the boys put a torn treasure map together.</summary>
public static class TreasureMap
{
    /// <summary>Half the height of what a narrow window shows of the table.</summary>
    public const float Half = 4.7f;

    /// <summary>
    /// A little more than half a slot's width of 2.2, so a piece needn't be let go exactly over its
    /// slot.
    /// </summary>
    private const float Reach = 1.2f;

    private static readonly int[] _stars = [5, 35, 55];

    /// <summary>
    /// Two on each side. A piece is 2.2 wide, so here it reaches in to 3.85, clear of the slots,
    /// which end at 3.3.
    /// </summary>
    private static readonly Vector2[] _waiting = [new(-4.95f, 0.45f), new(4.95f, 0.45f), new(-4.95f, -2.15f), new(4.95f, -2.15f)];

    public static readonly Template<SceneObject> Scene = new("Scenes/TreasureMap", static () =>
    {
        SceneObject tavi = TreasureTable.Onlooker(CharacterType.Tavi, -1.3f, 0.95f, "cheeks-in-hands"), oskolan = TreasureTable.Onlooker(CharacterType.Oskolan, 1.25f, 1.1f, "wonder+mood-happy");
        SceneObject left = TreasureTable.Panel(-1), right = TreasureTable.Panel(1), scroll = TreasureSheet.Scroll(), hand = Hand.Carrying(), results = ResultsWindow.Build(_stars, 1);
        // The slots come first, since their number decides how many pieces are made.
        SceneObject map = TreasureSheet.Map(out PuzzleGameCore.PuzzlePiece[] slots);
        SceneObject[] waiting = [.. _waiting.Select(static (place, i) => new SceneObject($"Waiting place {i + 1}", place.X, place.Y))];
        // Piece i gets index i, the index of its slot in piecesData; keep the two arrays in step.
        PuzzlePart[] parts = [.. slots.Select(static (_, i) => Part(i))];
        // Joy sits at the height of the map's middle.
        SceneObject sparkles = new("Sparkles") { Components = { TreasureSheet.Sparkles() } }, joy = new("Joy", 0, -0.95f) { Components = { TreasureSheet.Joy() } };
        SceneObject scene = new("TreasureMap")
        {
            Components = { new AwakeSceneAnalytics() },
            Children =
            {
                AdventureScreen.View(Color.Hex("#6b4a5e"), Half, new Vector2(0, 0.7f)),
                TreasureTable.Evening(), tavi, oskolan, TreasureTable.Wood(), map, scroll, left, right, TreasureTable.Lamp(), sparkles, joy, hand,
            },
        };
        // Pieces and waiting places hang in the scene itself, not in the map, so their places are
        // in scene units.
        foreach (SceneObject added in waiting.Concat(parts.Select(static part => part.Owner)))
            scene.Children.Add(added);

        // About as long as the boys are glad of it.
        results.Get<GameLevelProgressManager>()!._admireTime = 1.8f;
        // Kept in a variable because it is both a component here and the game's amazer.
        AmazeSoundPlayer cheers = AdventureBoys.Cheers();
        scene.Children.Add(new SceneObject("Puzzle")
        {
            Components =
            {
                cheers,
                new PuzzleGameCore
                {
                    piecesData = slots, allParts = [.. parts], spawnPoints = waiting, chackDistance = Reach, peacePlaceCost = 10, spendPointsPerSecond = 1,
                    levelProgressManager = results.Get<GameLevelProgressManager>()!, amazer = cheers, hinter = hand.Get<PuzzleHinter>()!,
                    mapSkeleton = scroll.Get<Puppet>()!, map_visual = map, leftWoodPanel = left, righttWoodPanel = right,
                    succesEffect = sparkles.Get<Particles>()!, gameCompleteEffect = joy.Get<Particles>()!, introSound = "map_intro", gameCompleteSound = "map_done",
                    _speaker = tavi.Get<Game.Oru_Tessal.Character>(), _onlookers = [tavi.Get<ReactionCharacter>()!, oskolan.Get<ReactionCharacter>()!],
                    _pickSound = Effect("piece_pick"), _setSound = Effect("piece_set"), _backSound = Effect("page_2"), _seaSound = Effect("sea_loop"),
                    _panelSound = Effect("panel_slide"), _scrollSound = Effect("scroll_unroll"),
                },
            },
        });
        scene.Children.Add(results);
        AdventureScreen.LeadHome(scene);
        return scene;
    });

    private static SoundClip Effect(string name) => Sounds.Get($"NonLanguage/SFX_{name}")!;

    /// <summary>Out of sight until its turn comes.</summary>
    private static PuzzlePart Part(int index)
    {
        // The drag component knows nothing of the puzzle; its two events are passed on to the
        // part, the end of a drag by way of the pointer's release.
        DragNDrop2D drag = new() { m_MovementAnimation = new MovementAnimation { Duration = 0.25f } };
        PuzzlePart part = new() { index = index };
        drag.OnBeginDrag += _ => part.CallDragStart();
        drag.OnPointerUpEvent += _ => part.CallDragEnd();
        // At a height of 30 it is far above the view. The collider is 2.4 by 2.04, slightly larger
        // than the drawing's slot, which makes it easier to grab.
        _ = new SceneObject($"Piece-{index + 1}", 0, 30)
        {
            Components = { drag, part, new BoxCollider { IsTrigger = true, Size = TreasureSheet.Slot + new Vector2(0.2f) }, new CarriedLook() },
            Children = { TreasureSheet.Piece(index, TreasureTable.Waiting) },
        };
        return part;
    }
}
