/*
 * Makes the treasure map twice over: Map is the one that is played on, with a mask, a picture and
 * a hint for each slot, and Scroll is the one that unrolls in the opening. Both take their middle
 * from MapMiddle and their slots from PlaceOf, so they lie exactly on each other and one can take
 * the other's place. Piece draws a loose piece with the same picture as its slot's, and Sparkles
 * and Joy make effects that wait to be started.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.MapPuzzle;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The map itself: the scroll on which it comes, its nine slots, its pieces.</summary>
internal static class TreasureSheet
{
    /// <summary>Of one slot.</summary>
    public static readonly Vector2 Slot = new(2.2f, 1.84f);

    /// <summary>
    /// Count has to be a multiple of Columns squared's rows: PlaceOf centres the grid for three by
    /// three only.
    /// </summary>
    private const int Columns = 3, Count = 9;
    /// <summary>
    /// Rolled is how far from the middle each rod ends up, and so half the width of the open
    /// scroll.
    /// </summary>
    private const float Unrolling = 1.1f, Rolled = 3.45f, PixelSize = 0.04f, MapMiddle = -0.95f;

    /// <summary>
    /// The caller gets the slots in reading order, each with its drawings already in the map.
    /// </summary>
    public static SceneObject Map(out PuzzleGameCore.PuzzlePiece[] slots)
    {
        SceneObject map = new("Map", 0, MapMiddle) { Children = { Drawing("empty", default, TreasureTable.Map) } };
        slots = new PuzzleGameCore.PuzzlePiece[Count];
        for (int i = 0; i < Count; i++)
        {
            // Mask and picture lie just above the sheet, but the hint lies above the panels.
            PuzzleGameCore.PuzzlePiece slot = slots[i] = new()
            {
                mask = Drawing($"slot-{i + 1}", PlaceOf(i), TreasureTable.Map + 1), _picture = Drawing($"piece-{i + 1}", PlaceOf(i), TreasureTable.Map + 2),
                hint = Lively.Move(Drawing($"glow-{i + 1}", PlaceOf(i), TreasureTable.Panels + 3), 1.2f, new Track("") { Alpha = Curve.Resting((0, 0.7f), (0.6f, 1), (1.2f, 0.7f)) }),
            };
            // At first only the mask shows.
            slot._picture.Active = slot.hint.Active = false;
            foreach (SceneObject drawing in (SceneObject[])[slot.mask, slot._picture, slot.hint])
                map.Children.Add(drawing);
        }

        // Covers the whole grid, 6.6 by 5.52.
        map.Components.Add(new BoxCollider { IsTrigger = true, Size = Slot * Columns });
        map.Components.Add(new TouchNudge { _drawing = map, _sound = new SoundChoice("SFX_page_2") });
        return map;
    }

    /// <summary>Two rods roll apart, and the map lies between them.</summary>
    public static SceneObject Scroll()
    {
        // A single pixel stretched to 6.9 by 7, enough for the grid; the sheet and slots show only
        // inside it.
        SceneObject window = new("Window") { LocalScale = new Vector3(2 * Rolled / PixelSize, 7 / PixelSize, 1), Components = { new SpriteMask { Picture = Pictures.Get("ui/pixel") } } };
        SceneObject scroll = new("Scroll", 0, MapMiddle) { Components = { new SortingGroup { Order = TreasureTable.Map } }, Children = { window, Within(Drawing("empty", default, 0)) } };
        for (int i = 0; i < Count; i++)
            scroll.Children.Add(Within(Drawing($"slot-{i + 1}", PlaceOf(i), 1)));
        scroll.Children.Add(Rod("Left rod", -1));
        scroll.Children.Add(Rod("Right rod", 1));
        const float end = Unrolling + 0.25f;
        // The window opens at the pace of the rods. At 0.04 it is 0.276 wide, its edges right by
        // the rods at 0.14; at 1.1 s both are 3.45 out. After that the rods fade.
        scroll.Components.Add(new PaperPuppet
        {
            _motions =
            [
                new Motion("unroll", end, new Track("Window") { ScaleX = Curve.Resting((0, 0.04f), (Unrolling, 1), (end, 1)) }, Rolling("Left rod", -1, end), Rolling("Right rod", 1, end)),
            ],
        });
        return scroll;
    }

    public static SceneObject Piece(int index, int order) => Drawing($"piece-{index + 1}", default, order);

    public static Particles Sparkles()
    {
        Particles sparkles = Effects.Sparkles(9, Slot / 2);
        (sparkles.PlayOnEnable, sparkles.Size) = (false, (0.3f, 0.6f));
        return sparkles;
    }

    public static Particles Joy()
    {
        Particles joy = Effects.Confetti(60);
        (joy.PlayOnEnable, joy.From, joy.Life, joy.Speed) = (false, new Vector2(3, 2), (1.4f, 2.6f), (2, 6));
        return joy;
    }

    /// <summary>
    /// Slot 0 is top left at (-2.2, 1.84), slot 4 is the middle and slot 8 is bottom right at (2.2,
    /// -1.84). The whole-number division gives the row.
    /// </summary>
    private static Vector2 PlaceOf(int slot) => new Vector2(slot % Columns - 1, 1 - slot / Columns) * Slot;

    private static SceneObject Drawing(string picture, Vector2 place, int order) => Lively.Picture("map-" + picture, place.X, place.Y, 1, order, 1);

    /// <summary>
    /// The drawing must have a Sprite of its own.
    /// </summary>
    private static SceneObject Within(SceneObject drawing)
    {
        drawing.Get<Sprite>()!.Masking = MaskUse.Inside;
        return drawing;
    }

    /// <summary>
    /// Both rods use one picture, so they need names of their own for the tracks to tell them
    /// apart.
    /// </summary>
    private static SceneObject Rod(string name, int side)
    {
        SceneObject rod = Drawing("scroll", new Vector2(side * 0.14f, 0), 3);
        rod.Name = name;
        return rod;
    }

    /// <summary>At the end it is put aside.</summary>
    private static Track Rolling(string rod, int side, float end) => new(rod)
    {
        X = Curve.Resting((0, 0), (Unrolling, side * (Rolled - 0.14f)), (end, side * Rolled)), Alpha = Curve.Resting((0, 1), (Unrolling, 1), (end, 0)),
    };
}
